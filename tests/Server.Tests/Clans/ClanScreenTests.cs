/*
 * Plays the clan windows of the running game by taps and checks both what they show and what the
 * game's clan data then holds. Other players are either launched in turn in the same game or act
 * through a ClanCaller, which calls the server without a screen. Most steps wait for a window or a
 * state before the next tap, because answers arrive while the game plays. Some tests disturb the
 * line for a single kind of request to see that the windows still end up right. The helpers at the
 * end lead from the main screen to a page or window, so each of them needs the right place to
 * start from.
 */
using ClanUI;

namespace Server.Tests;

/// <summary>The clan by taps. Two players take turns at the one game; a leader who must act meanwhile makes calls.</summary>
public sealed class ClanScreenTests : GameTest
{
    private static ClanData Own => Hub.clanData;

    private static double Gems => Hub.resourceShowCount(Resource.Gem);

    private static ClanNode Page => Main.uiNode.talentNode.clanNode;

    [Fact]
    public void Two_players_found_a_clan_join_it_share_chips_a_suit_and_a_trial_and_hand_it_on()
    {
        // Takes the name beforehand, so that the first attempt on the screen is refused.
        new ClanCaller(World).Found("Taken");
        LaunchAs(SamplePlayer.Late);
        var gems = Gems;
        TapClanTab();
        Tap("createClanBtn");
        Open<ClanCreateWindow>();
        Fill("userNameLabel", "Taken");
        Tells(LocalizedUtils.StringForKey("该门派名称已被使用"), () => Tap("createButton"));
        Assert.Equal(gems, Gems);
        Fill("userNameLabel", " Tea House ");
        Tap("createButton");
        var hall = Open<ClanSceneWindow>();
        Play(3);
        // The spaces around the name are gone, and founding cost 300 gems; the refused attempt
        // before it cost none.
        Assert.Equal(("Tea House", gems - 300, 1f), (Own.model!.Name, Gems, hall.viewNode.SceneNode.Scale.X));
        var (number, asked) = (Own.clanId, AskForChips());
        // Counted after asking, which itself adds a chip, so that a later difference of one can
        // only be the gift.
        var chipsOfA = Chips(asked);

        LaunchAs(SamplePlayer.Mid);
        Apply(number);

        Launch(SamplePlayer.Late.Key);
        PlayUntil(() => Own.model != null);
        // The red point stands for the application that the other player has just made.
        Assert.Equal("redPoint", EnterHall().SceneNode.detialBtn.status.SelectedPage);
        OpenDetails("tabBtn4");
        Tells(LocalizedUtils.StringForKey("已同意该成员加入门派"), () => Tap("okBtn"));
        Hub.addTrialEnterCount("trial1", curFloor: 6, energy: 100);
        // Read while the first player runs, since it is his open trial; the second player wins
        // this equipment's chips below.
        var prize = Hub.mysteryDataRoot.dataList.Single(static one => one.isOpen).equipment;
        Play(2);

        Launch(SamplePlayer.Mid.Key);
        PlayUntil(() => Own.model != null);
        // Gives the second player chips to spare; the count that follows includes them.
        Hub.addEquipmentChip(asked, 2);
        var chipsOfB = Chips(asked);
        var foot = EnterHall().chatNode;
        Tap("sendBtn");
        var request = foot.msgList.Children.OfType<ClanChatDonoteCellNode>().Single();
        Tap(request.okBtn);
        PlayUntil(() => Own.donate.donateCount == 1);
        Assert.Equal((chipsOfB - 1, "complete"), (Chips(asked), request.btn.SelectedPage));
        Tap("downBtn");
        OpenDetails("tabBtn3");
        Tap("useBtn");
        // The suit is borrowed from the clan: the hero wears it on trial, and the use is counted
        // once.
        Assert.Equal((TryUseType.Suit, 1), (Fight.hero!.tryUseType, Own.getSuitUseTotalCount()));
        Assert.NotNull(Fight.hero.tryUseSuitData!.weapon);
        Tap("tabBtn2");
        Tap("joinBtn");
        Tap(Open<TrialWindow>().viewNode.enterBtn);
        var won = Chips(prize);
        // Waits for the run itself, with no window on top, before waiting for its reward.
        PlayRun(() => Fight.chapterData?.chapterMode == ChapterMode.Trial22 && Top == null);
        PlayRun(() => Top is RewardWindow);
        Open<RewardWindow>().CloseBtnEvent();
        Open<TrialWindow>().CloseBtnEvent();
        // Closing the reward and the trial leads back to the details, still on the trial tab, with
        // ten more chips.
        Assert.Equal(("Trial", won + 10), (Open<ClanDetailWindow>().viewNode.status.SelectedPage, Chips(prize)));

        Launch(SamplePlayer.Late.Key);
        PlayUntil(() => Own.model != null);
        // The chip was given while the other player had the game, and reaches the asker at his
        // next launch.
        Assert.Equal(chipsOfA + 1, Chips(asked));
        EnterHall();
        Tap("quitBtn");
        // A leader is asked with a longer text than an ordinary member, since his lead passes on
        // when he goes.
        Confirm(LocalizedUtils.StringForKey("是否退出当前门派\n(退出后掌门将被自动传授给任意一名弟子)"));
        PlayUntil(() => !Own.hasClan && Top == null);

        // With the founder gone, the one member left must find himself leader when he starts.
        BeginLaunch(SamplePlayer.Mid.Key);
        PlayUntil(() => SamplePlayer.IsOnMainScreen && Own.Role == UserClanRole.Admin);
    }

    [Fact]
    public void An_applicant_is_led_into_the_hall_when_accepted_and_out_of_it_when_expelled()
    {
        var leader = Join();
        OpenDetails("tabBtn4");
        Assert.Equal(LocalizedUtils.StringForKey("暂无权限查看加入申请"), Open<ClanDetailWindow>().viewNode.joinHintInfo.Text);

        // The call bypasses the game, which has to notice the expulsion by itself and tell the
        // player.
        leader.Remove(Own.clanId, Account.userId!);
        Confirm(LocalizedUtils.StringForKey("您已经被逐出当前门派"));
        // The clan still exists with its leader, so the page lists one clan to join.
        PlayUntil(() => Top == null && Page.list.ItemCount == 1);
        Assert.Equal((EduTab.Talent, true), (Main.uiNode.eduTab, Page.Visible));

        // A fight for the clan leads back to the hall, even if he was expelled meanwhile.
        Popups.ShowWindow(new ClanSceneWindow(Own));
        Confirm(LocalizedUtils.StringForKey("您已经被逐出当前门派"));
        PlayUntil(() => Top == null);
    }

    [Fact]
    public void Whoever_leaves_is_not_told_that_he_was_expelled_if_the_answer_is_lost()
    {
        Join();
        // The fault is for the quit request alone and lasts until the test ends. A notice of
        // expulsion would stay on top, and the last wait would not be met.
        using var line = LineFor(HttpUtils.Instance!.clanQuitRequest, Fault.Cut);
        Tap("quitBtn");
        Confirm(LocalizedUtils.StringForKey("是否退出当前门派"));
        PlayUntil(() => !Own.hasClan && Top == null);
    }

    [Fact]
    public void A_lost_answer_leaves_no_window_open_whose_buttons_do_nothing_any_more()
    {
        LaunchAs(SamplePlayer.Mid);
        TapClanTab();
        Tap("createClanBtn");
        Open<ClanCreateWindow>();
        Fill("userNameLabel", "Tea House");
        // The fault ends with the block; the hall must open even though the answer to the founding
        // was cut.
        using (LineFor(HttpUtils.Instance!.clanCreateRequest, Fault.Cut))
        {
            Tap("createButton");
            Open<ClanSceneWindow>();
        }

        var disciple = new ClanCaller(World);
        disciple.Apply(Own.clanId);
        HttpUtils.Instance.clanReplyJoinRequest.request(Own.clanId, disciple.Id, true);
        // The card below looks the disciple up in the member list, so he must have arrived there.
        PlayUntil(() => Own.mems.Count == 2);
        // Expelling another member uses the same request as quitting, but here the hall has to
        // stay open.
        using (LineFor(HttpUtils.Instance.clanQuitRequest, Fault.Cut))
        {
            Tap(Open(new ClanMemPlayerInfoWindow(Own.model!, Own.mems[disciple.Id], Own.model!.Player)).viewNode.tickBtn);
            PlayUntil(() => Top is ClanSceneWindow && Own.mems.Count == 1);
        }
    }

    [Fact]
    public void Whoever_was_refused_may_apply_again()
    {
        LaunchAs(SamplePlayer.Mid);
        var leader = new ClanCaller(World);
        var clan = leader.Found("Tea House");
        // The second round shows that a refusal leaves nothing behind, on the screen or on the
        // server, that would stop a new application.
        for (var attempt = 0; attempt < 2; attempt++)
        {
            Apply(clan);
            PlayUntil(() => Top == null);
            Assert.Equal(0, leader.Reply(clan, Account.userId!, accepts: false));
        }
    }

    [Fact]
    public void The_answer_of_one_clan_does_not_close_the_window_of_the_next()
    {
        LaunchAs(SamplePlayer.Mid);
        var clans = new[] { "Tea House", "Salt Road" }.Select(name => new ClanCaller(World).Found(name)).ToList();
        // Holds back the answer to the first application, so that its window can be closed and
        // another opened meanwhile.
        using var line = LineFor(HttpUtils.Instance!.clanApplyJoinRequest, Fault.Silence);
        Open(Info(0));
        Tap("okBtn");
        Press(Key.Escape);
        var second = Open(Info(1));
        // With the fault lifted, the first clan's answer comes while the second clan's window is
        // on top.
        line.FaultyCall = null;
        Play(1);

        // The window must be the very same one and still offer to apply, while the application is
        // noted for the first clan only.
        Assert.Same(second, Top);
        Assert.Equal("normal", second.viewNode.status.SelectedPage);
        Assert.Equal(clans[0], Assert.Single(Hub.applyClanRequest).Key);

        ClanInfoWindow Info(int place) => new(new() { Id = clans[place] });
    }

    [Fact]
    public void A_job_pays_points_that_the_store_takes_and_a_shared_task_leads_to_its_place()
    {
        Join();
        Tap("taskBtn");
        var job = (ClanPerTaskCellNode)Open<ClanTaskWindow>().viewNode.perTaskList.GetItem(0)!;
        // The same button starts the job and, after the skipped 7.1 hours, claims its pay.
        Tap(job.btn);
        Skip(TimeSpan.FromHours(7.1));
        PlayUntil(() => Own.perTaskList[0].status == ClanPerTaskStatus.CanClaim);
        Tap(job.btn);
        Open<RewardWindow>().CloseBtnEvent();
        Assert.Equal(5, Hub.resourceShowCount(Resource.ClanPoint));
        Open<ClanTaskWindow>().CloseBtnEvent();
        Open<ClanSceneWindow>();

        Give("clanPoint", 20);
        Tap("shopBtn");
        var shelves = Open<ClanStoreWindow>().viewNode.moduleList;
        Tap(((ClanStoreModuleNode)shelves.GetItem(0)!).itemList.GetItem(0)!);
        Tap(Open<ClanPurchaseWindow>().viewNode.btn);
        // The job paid 5 points and 20 more were given; after buying one item 5 remain.
        Assert.Equal((5, 1), (Hub.resourceShowCount(Resource.ClanPoint), Own.store.storeModules[0].storeItems[0].count));
        // EnterHall starts from the main screen, so the windows have to be closed first.
        Popups.HideAllWindow();
        PlayUntil(() => Top == null);

        EnterHall();
        Tap("taskBtn");
        var tasks = Open<ClanTaskWindow>();
        Tap(tasks.memTabBtn);
        Tap(((ClanMemTaskCellNode)tasks.viewNode.memTaskList.GetItem(0)!).taskButton);
        PlayUntil(() => Top == null && Main.uiNode.eduTab == EduTab.Trial);
    }

    [Fact]
    public void The_leader_promotes_and_expels_from_a_members_card()
    {
        var other = Join();
        // Hands the lead to the running game; the former leader becomes an elder and can then be
        // demoted on the screen.
        other.Appoint(Account.userId!, UserClanRole.Admin);
        PlayUntil(() => Own.Role == UserClanRole.Admin);
        var members = OpenDetails("tabBtn1").memList;
        Tap(members.GetItem(1)!);
        Tap(Open<ClanMemPlayerInfoWindow>().viewNode.updateRoleBtn);
        Confirm("普通弟子");
        Open<ClanDetailWindow>();
        // Checks the server through the other player's own call, and the screen through the list
        // that was already open.
        Assert.Equal(
            (UserClanRole.Normal, 1), (other.Get().Player.Role, ((ClanMemCellNode)members.GetItem(1)!).type.SelectedIndex));

        Tap(members.GetItem(1)!);
        Tap(Open<ClanMemPlayerInfoWindow>().viewNode.tickBtn);
        Open<ClanDetailWindow>();
        // An id of 0 means that he is in no clan.
        Assert.Equal((0, 1), (other.Get().Id, members.ItemCount));
    }

    private static int Chips(int equipment) => Hub.equipmentDataRoot.getData(equipment)!.chipCnt;

    private static void TapClanTab()
    {
        // The tab is tapped only from elsewhere; the short wait lets the page come up before its
        // clan tab is used.
        if (Main.uiNode.eduTab != EduTab.Talent)
            Tap(Main.uiNode.talentTabBtn);
        Play(0.5);
        Tap(Main.uiNode.talentNode.clanTabBtn);
    }

    /// <summary>
    /// Works only for a member, for whom the clan tab opens the hall; others get the page with the
    /// search field.
    /// </summary>
    private static ClanSceneNode EnterHall()
    {
        TapClanTab();
        var hall = Open<ClanSceneWindow>();
        Play(0.6);
        return hall.viewNode;
    }

    /// <summary>
    /// Needs the hall on top, because the button for the details is there.
    /// </summary>
    private static ClanDetailNode OpenDetails(string tab)
    {
        Tap("detialBtn");
        var details = Open<ClanDetailWindow>().viewNode;
        Tap(tab);
        return details;
    }

    /// <summary>
    /// Finds the clan by its number and applies from its card; the player must be in no clan.
    /// </summary>
    private static void Apply(int number)
    {
        TapClanTab();
        Fill("userNameLabel", $"{number}");
        Tap("searchClanBtn");
        Play(0.5);
        Tap(Page.list.GetItem(0)!);
        Open<ClanInfoWindow>();
        Tells(LocalizedUtils.StringForKey("已提交申请！请耐心等待门派掌门批准"), () => Tap("okBtn"));
    }

    /// <returns>The equipment that was asked for.</returns>
    private static int AskForChips()
    {
        var armour = Hub.equipmentDataRoot.dataList.First(static kind =>
            kind.config is { type: Equipment.Armor, quality.id: 2, showWeaponCategory: WeaponCategory.Fist });
        Hub.addEquipmentChip(armour.id, 1);
        Tap("donateBtn");
        Tap(Open<ClanDonateWindow>().viewNode.handbookNode.list.GetItem(0)!);
        Tap("confirmBtn");
        Open<ClanSceneWindow>();
        // Reads the equipment from the request itself rather than from the armour chosen above.
        // Single holds because there is just one request in the clan.
        return Own.donateModels.Values.Single().EquipmentId;
    }

    /// <summary>
    /// Applies by taps and is accepted by a call. The hall then opens without a tap, which is part
    /// of what is tested.
    /// </summary>
    private ClanCaller Join()
    {
        LaunchAs(SamplePlayer.Mid);
        var leader = new ClanCaller(World);
        var clan = leader.Found("Tea House");
        Apply(clan);
        Assert.Equal(0, leader.Reply(clan, Account.userId!));
        Open<ClanSceneWindow>();
        Play(0.6);
        return leader;
    }
}
