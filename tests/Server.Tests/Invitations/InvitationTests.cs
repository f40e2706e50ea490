/*
 * Checks the invitation events from both sides: an owner gets a code and a slot for each invitee,
 * and an invitee who enters a code gets tasks. Some tests tap through the windows of a launched
 * game, some pass a made-up answer to Hub.inviteCodeGetSuccByRequest, and one talks to the server
 * alone. Guest, CodeOf and Claim act for players without a game of their own. A CallForm stands
 * for one event and shows the state of whichever profile is running, so a test can keep it across
 * launches.
 */
using CallUI;
using Messages;

namespace Server.Tests;

public sealed class InvitationTests : GameTest
{
    private static bool HasDot(CallForm form) => HasDot(form.Event.redPointKey);

    [Fact]
    public void Entering_a_code_gives_its_owner_a_slot_and_the_invitee_tasks_that_are_fresh_in_the_next_run()
    {
        var form = CallForm.First;
        SetWeek(1);
        LaunchAs(SamplePlayer.Mid);
        Assert.True(HasDot(form));
        var card = OpenEvent(form);
        ChooseName(card, "阿甲");
        Assert.False(HasDot(form));
        var code = form.Root.code!;
        Tells("複製成功", () => Tap(card.myInfoNode.codeNode));
        Assert.EndsWith($"輸入我的秘籍編號 【{code}】，一起稱霸武林！", Device.Clipboard); // and no link to a page that doesn't exist

        LaunchAs(SamplePlayer.Late);
        Hub.statTG(new TaskParameters(10));
        var view = OpenEvent(form);
        ChooseName(view, "阿乙");
        Tap(view.inputTabBtn);
        Tells("請輸入9位數秘籍編號", () => Enter(view, "1234"));
        // After the change of profile, form.Root.code is this player's own code, which he can't
        // use himself.
        Tells("需要填寫他人的秘籍編號，才可獲得秘籍傳授噢", () => Enter(view, form.Root.code!));
        Tells("該秘籍編號不存在，請確認是否填寫有誤", () => Enter(view, "no-such-1"));
        Enter(view, code);
        Assert.Equal("reward", view.inputNode.status.SelectedPage);
        Assert.Contains("阿甲", view.inputNode.titleLabel3.Text);
        Assert.Equal(0, form.Event.Tasks[0].count); // the stages before the code do not count

        // The same report as before the code was entered, but now it counts and completes the
        // first task.
        Hub.statTG(new TaskParameters(10));
        Assert.True(HasDot(form));
        var gems = Hub.totalGem;
        Tap(((CallTaskCellNode)view.inputNode.list.GetItem(0)!).btn);
        Assert.IsType<RewardWindow>(Top); // told where he claims it, not later on the road
        Assert.Equal((gems + 10, false), (Hub.totalGem, HasDot(form)));

        Launch(SamplePlayer.Mid.Key);
        view = OpenEvent(form);
        Tap(view.myTeamTabBtn);
        var slot = (CallPlayerRewardCellNode)view.myTeamNode.list.GetItem(0)!;
        Assert.Equal(("阿乙", true), (slot.nameLabel.Text, HasDot(form)));
        gems = Hub.totalGem;
        Tells("獲得寶石x30", () => Tap(slot.getBtn));
        // The tap has already claimed this slot, so a second claim returns false and the gems rise
        // by 30 only once.
        Assert.False(Hub.claimCallReward(form, form.Root.setUserList[0]));
        Assert.Equal((gems + 30, false), (Hub.totalGem, HasDot(form)));
        Play(1);
        ComeBack();
        Assert.Equal(("阿甲", CallSlotStatus.Claim), (form.Root.name, form.Root.setUserList[0].status));

        Launch(SamplePlayer.Late.Key);
        // Forty-two days are six weeks. The three events belong to weeks 1, 3 and 5, so the first
        // one is open again, in its period 2. Its tasks start afresh, but the code from the
        // earlier run still lets them count.
        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => form.Event.period == 2);
        Assert.Equal((TaskStatus.Unlock, true), (form.Event.Tasks[0].status, form.Event.CountsTasks));
    }

    [Fact]
    public void Three_events_that_are_asked_for_at_once_each_get_their_own_code()
    {
        LaunchAs(SamplePlayer.Mid);
        // No frame passes between the three requests, so they are all under way together, and each
        // answer has to find its own event.
        foreach (var form in CallForm.All)
            Hub.AskInviteCode(form);
        PlayUntil(() => CallForm.All.All(static form => form.Root.code != null));

        Assert.Equal(3, CallForm.All.Select(static form => form.Root.code).Distinct().Count());
    }

    [Fact]
    public void Whoever_looks_for_his_invitees_again_sees_the_one_who_has_just_typed_the_code()
    {
        var form = CallForm.First;
        SetWeek(1);
        LaunchAs(SamplePlayer.Mid);
        var view = OpenEvent(form);
        var code = form.Root.code!;
        // The guest claims directly at the server, so the open window knows nothing of him until
        // the tap on the team tab asks again.
        Assert.Equal(0, TestServer.Wait(async () => await Claim(await Guest("a"), form.Key, code)));
        Tap(view.myTeamTabBtn);
        PlayUntil(() => form.Root.setUserList[0].uId != null);
    }

    [Fact]
    public void A_second_code_is_refused_with_its_text()
    {
        var form = CallForm.Second;
        SetWeek(3);
        LaunchAs(SamplePlayer.Mid);
        var view = OpenEvent(form);
        var second = TestServer.Wait(async () =>
        {
            var codes = (await CodeOf(await Guest("a"), form.Key), await CodeOf(await Guest("b"), form.Key));
            // A second caller with the id and token of the running game. It uses up the player's
            // one claim at the server while his game still offers the input, so the refusal of the
            // next code must come from the server.
            var elsewhere = World.NewPlayer();
            (elsewhere.Id, elsewhere.Token) = (Account.userId!, HttpConfig.userToken!);
            Assert.Equal(0, await Claim(elsewhere, form.Key, codes.Item1));
            return codes.Item2;
        });
        Tap(view.inputTabBtn);

        Tells("你已經得過一位大俠的傳授了", () => Enter(view, second));
    }

    [Fact]
    public async Task The_server_takes_five_players_for_a_code_and_keeps_the_events_apart()
    {
        var owner = await Guest("owner");
        var code = await CodeOf(owner, "call");
        Assert.Matches(@"^\d{9}$", code);
        Assert.Equal(InviteRefusal.OwnCode, await Claim(owner, "call", code));

        List<int> answers = [];
        for (var i = 0; i < 6; i++)
        {
            var guest = await Guest($"guest{i}");
            // Under another event's key the code is unknown, and this failed try doesn't keep the
            // guest from claiming it under the right key afterwards.
            Assert.Equal(InviteRefusal.UnknownCode, await Claim(guest, "call2", code));
            answers.Add(await Claim(guest, "call", code));
        }

        Assert.Equal([0, 0, 0, 0, 0, InviteRefusal.CodeFull], answers);
        Assert.Equal(code, await CodeOf(owner, "call"));
        // An event key that the server doesn't have gives -1 instead of one of the refusals.
        Assert.Equal(-1, await Claim(owner, "call9", code));
    }

    [Fact]
    public void Invitees_keep_their_slots_and_the_team_reward_is_paid_once_when_enough_reach_its_stage()
    {
        var form = CallForm.Second;
        EnterInWeek(3);
        Hub.setCallName(form, "阿甲");
        Hub.statTG(new TaskParameters(10));
        Assert.Equal((TaskStatus.Complete, false), (form.Event.Tasks[0].status, HasDot(form))); // out of reach without a code
        var view = OpenFromList<CallWindow>(form.Event).viewNode;
        Tap(view.timeNode.infoBtn);
        Open<CallRulesWindow>();
        Press(Key.Escape);
        PlayUntil(() => Top is CallWindow); // nothing else came up with the rules
        Tap(view.myTeamTabBtn);

        // With A at stage 100 and B at 99 the reward stays locked. In the next answer A and B are
        // both at 100, which is enough although C is only at 1.
        Record(("A", 100), ("B", 99));
        Assert.Equal("locked", view.myTeamNode.status.SelectedPage);
        Record(("B", 100), ("C", 1), ("A", 100));
        // The second answer named B, C, A. Known invitees stay where they were, and C takes the
        // next free slot.
        Assert.Equal(["A", "B", "C", null, null], form.Root.setUserList.Select(static slot => slot.uId));

        var gems = Hub.totalGem;
        Tap(view.myTeamNode.getBtn);
        // The tap has paid the 50 gems, so claiming again returns null and adds nothing.
        Assert.Null(Hub.claimSetMaxStageReward(form));
        Assert.Equal((gems + 50, "claimed"), (Hub.totalGem, view.myTeamNode.status.SelectedPage));

        void Record(params (string Id, int Stage)[] users) => Hub.inviteCodeGetSuccByRequest(form.Key, new InviteCodeGetModel
        {
            SetUsers = { users.Select(static user => new InviteCodeGetUserModel { UserId = user.Id, MaxStage = user.Stage }) },
        });
    }

    [Theory]
    [InlineData("call", 1)]
    [InlineData("call2", 3)]
    [InlineData("call3", 5)]
    public void With_everything_claimed_no_dot_is_left_and_the_next_run_renews_only_the_tasks(string key, int week)
    {
        var form = CallForm.Of(key)!;
        EnterInWeek(week);
        Hub.setCallName(form, "阿甲");
        // One answer sets up both sides: the inviter stands for a code that has been entered, and
        // five invitees fill the slots.
        Hub.inviteCodeGetSuccByRequest(key, new InviteCodeGetModel
        {
            GetUsers = { new InviteCodeGetUserModel { UserId = "inviter" } },
            SetUsers = { "ABCDE".Select(static id => new InviteCodeGetUserModel { UserId = $"{id}" }) },
        });
        for (var day = 1; day <= 5; day++)
        {
            foreach (var task in form.Event.Tasks)
                Hub.statHDTask(TaskParameters.GetPs(new TaskParameters(task.taskType == TaskType.MRDL ? 1 : 20), task.taskType));
            Skip(TimeSpan.FromDays(1));
        }

        var view = Open(new CallWindow(form)).viewNode;
        Tap(view.myTeamTabBtn);
        for (var i = 0; i < view.myTeamNode.list.ItemCount; i++)
            TapAndDismiss(((CallPlayerRewardCellNode)view.myTeamNode.list.GetItem(i)!).getBtn);
        Tap(view.inputTabBtn);
        // The slots are all claimed by now, so it is the tasks that keep the dot lit.
        Assert.True(HasDot(form));
        for (var i = 0; i < view.inputNode.list.ItemCount; i++)
            TapAndDismiss(((CallTaskCellNode)view.inputNode.list.GetItem(i)!).btn);
        Assert.All(form.Event.Tasks, static task => Assert.Equal(TaskStatus.AllClaim, task.status));
        Assert.False(HasDot(form));

        // With the five days of the loop above this makes 42, which is one full round of the
        // events. The tasks are locked in no way by the old run, while the slots stay claimed.
        Skip(TimeSpan.FromDays(37));
        TurnCalendar();
        Assert.All(form.Event.Tasks, static task => Assert.Equal(TaskStatus.Unlock, task.status));
        Assert.All(form.Root.setUserList, static slot => Assert.Equal(CallSlotStatus.Claim, slot.status));

        // Waits until the event's window is on top again, because the next tap needs it there. A
        // claim that shows no RewardWindow is fine too.
        static void TapAndDismiss(Button button)
        {
            Tap(button);
            Play(1);
            (Top as RewardWindow)?.CloseBtnEvent();
            PlayUntil(() => Top is CallWindow);
        }
    }

    [Fact]
    public void A_slot_lights_only_its_own_event()
    {
        EnterInWeek(1);
        bool Lit(CallForm form) => Main.redPointManager.getRedPointObj(form.SlotsBadge).isRedPoint;
        Hub.inviteCodeGetSuccByRequest("call", new InviteCodeGetModel
        {
            SetUsers = { "ABC".Select(static id => new InviteCodeGetUserModel { UserId = $"{id}" }) },
        });
        // Two of the three slots are still unclaimed, so the badge of the first event has to stay
        // lit.
        Hub.claimCallReward(CallForm.First, CallForm.First.Root.setUserList[0]);

        Assert.Equal([true, false, false], CallForm.All.Select(Lit));
    }

    private static CallNode OpenEvent(CallForm form)
    {
        PlayUntil(() => form.Event.isOpen);
        if (!IsOnMainScreen) // a window has greeted him
        {
            Press(Key.Escape);
            Play(0.5f);
        }

        var view = OpenFromList<CallWindow>(form.Event).viewNode;
        // If the code is known from an earlier visit, only the second condition waits for the
        // answer, which may bring new invitees.
        PlayUntil(() => form.Root.code != null && HttpUtils.Instance!.inviteCodeGetRequest.status != HttpStatus.Send);
        return view;
    }

    /// <summary>
    /// Confirming the name brings up the window for sharing, which has to be closed before the
    /// event's window can be used again.
    /// </summary>
    private static void ChooseName(CallNode view, string name)
    {
        Tap(view.normalNode.inputNameNode.inputLabel);
        Type(name);
        Tap(view.normalNode.okBtn);
        Open<CallShareWindow>().CloseBtnEvent();
        Play(1);
        Assert.IsType<CallWindow>(Top);
    }

    private static void Enter(CallNode view, string code)
    {
        view.inputNode.inputNode.inputLabel.Text = code;
        Tap(view.inputNode.inputNode.okBtn);
        // Returns on acceptance and on refusal alike, so the caller has to check which of them it
        // was.
        PlayUntil(() => view.inputNode.status.SelectedPage != "connnect");
    }

    private static async Task<string> CodeOf(Player player, string key)
    {
        var request = new InviteCodeGetReq { Baseinfo = player.Header, Key = key };
        return (await player.Call("logic/api/v1/inviteCode/get", request, InviteCodeGetResp.Parser)).Data.InviteCode;
    }

    /// <summary>
    /// Returns the status of the answer: 0 if the code was accepted, otherwise the reason for the
    /// refusal.
    /// </summary>
    private static async Task<int> Claim(Player player, string key, string code)
    {
        var request = new InviteCodeClaimReq { Baseinfo = player.Header, Key = key, InviteCode = code };
        return (await player.Call("logic/api/v1/inviteCode/claim", request, InviteCodeClaimResp.Parser)).Baseinfo.Status;
    }

    private async Task<Player> Guest(string device)
    {
        var player = World.NewPlayer(device);
        await player.Login(0);
        return player;
    }
}
