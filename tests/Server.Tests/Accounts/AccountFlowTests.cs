using System.Runtime.CompilerServices;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>
/// Registering, signing in, binding, switching and deleting, as the player does it. Each game is recognised by its gems.
/// </summary>
public sealed class AccountFlowTests : GameTest
{
    private const string Password = "plum-blossom7", Wrong = "使用者名稱或密碼錯誤";

    private readonly IReadOnlyCollection<string> log;

    public AccountFlowTests() => log = RecordLog();

    private static double Gems
    {
        get => Main.mainData.resourceCount(Resource.Gem);
        set => Main.mainData.addResource(Resource.Gem, value - Gems);
    }

    [Fact]
    public void A_bound_game_is_found_again_on_another_machine()
    {
        var owner = BoundGame("home", "少侠", gems: 777);

        Launch("away");
        Gems = 5;
        BeginToBind();
        Tap("knownTab");
        using (LineFor(HttpUtils.Instance.accountQueryRequest, Fault.Break))
        {
            SignIn("少侠", Password);
            PlayUntil(() => HttpUtils.Instance.accountQueryRequest.status != HttpStatus.Send && Top!.Touchable);
        }

        HttpUtils.Instance.accountQueryRequest.initialize();
        Tells(Wrong, () => SignIn("少侠", "guess"));
        Tells(Wrong, () => SignIn("nobody", Password));
        SignIn("少侠", Password);
        Confirm("剩餘[color=#FF6600]3[/color]次");
        var saves = Open<AccountSwitchWindow>().mainNode!.adapterNode.mainNode;
        Assert.EndsWith("：5", saves.currentNode.resLabel.Text);
        Assert.EndsWith("：777", saves.historyNode.resLabel.Text);

        Tap(saves.currentNode.selectButton);
        Open<AccountSwitchResultWindow>();
        Press(Key.Escape);
        Choose(history: true);
        Reloads(() => Tap("okBtn"));
        Assert.Equal((owner, 777), (Account.userId, Gems));

        Launch("away");
        Assert.Equal((owner, 777, "少侠"), (Account.userId, Gems, Account.BoundName));
        AssertNowhereKept(Password, log);
    }

    [Fact]
    public async Task Who_finds_his_id_taken_on_a_new_server_takes_his_game_along_under_another()
    {
        Launch("home");
        Gems = 777;
        Hub.UploadNow();
        PlayUntil(() => HttpUtils.Instance!.packUpdateRequest.status == HttpStatus.Succ);
        using (LineFor(HttpUtils.Instance!.packUpdateRequest, Fault.Refuse))
        {
            Hub.udpateUserName("Ann");
            Global.Instance.quitApplication(); // the name only lies in the pack
        }

        var id = Account.userId!;
        StartServer(GameTables.Load());
        var rival = World.NewPlayer("rival");
        rival.Id = id;
        Assert.Equal(id, (await rival.Login(1)).Data.UserId);

        BeginLaunch("home");
        Confirm("以新編號繼續遊戲");
        PlayUntil(() => IsOnMainScreen);
        Assert.NotEqual(id, Account.userId);
        Assert.Equal((777, "Ann"), (Gems, Hub.playerData.showName));
        ComeBack();
        Assert.Equal((777, "Ann"), (Gems, Hub.playerData.showName));
        Assert.Equal("-99", await rival.Load());
    }

    [Fact]
    public async Task Who_keeps_the_game_at_hand_takes_the_account_over()
    {
        var first = World.NewPlayer();
        await first.Login(3, "keeper", Password);
        Launch("home");
        var user = Account.userId;
        BeginToBind();
        Tap("knownTab");
        SignIn("keeper", Password);
        Confirm("存檔選擇");
        Choose(history: false);
        Tap("okBtn");
        Confirm("綁定成功");

        Assert.Equal((user, "keeper"), (Account.userId, Account.BoundName));
        Assert.Equal(user, (await World.NewPlayer("third").Login(2, "keeper", Password)).Data.UserId);
    }

    [Fact]
    public async Task An_account_that_moved_on_during_the_choice_stays_where_it_is()
    {
        var (first, second) = (World.NewPlayer(), World.NewPlayer("second"));
        await first.Login(3, "mover", Password);
        await second.Login(0);
        Launch("home");
        BeginToBind();
        Tap("knownTab");
        SignIn("mover", Password);
        Confirm("存檔選擇");
        Choose(history: false);
        TestServer.Wait(() => second.Bind("name", "mover", Password, takeFrom: first.Id));
        Tap("okBtn");
        Confirm("請重新綁定");
        Assert.False(Account.hasBindAccount);
    }

    [Fact]
    public async Task The_fourth_choice_of_a_day_is_refused()
    {
        await World.NewPlayer().Login(3, "restless", Password);
        for (var i = 0; i < 3; i++)
            await World.NewPlayer($"machine {i}").LoginThrough("name", "restless", Password);
        Launch("home");
        BeginToBind();
        Tap("knownTab");
        SignIn("restless", Password);
        Confirm("明日再來");
        Open<SettingWindow>();
    }

    [Fact]
    public async Task What_is_wrong_with_a_new_account_is_said_and_can_be_mended()
    {
        await World.NewPlayer().Login(3, "taken", "theirs");
        Launch("home");
        BeginToBind();
        (string Name, string Password, string Again, string Told)[] tries =
        [
            ("", Password, Password, "請輸入使用者名稱"),
            ("一二三四五六七", Password, Password, "名字太長或含有不可使用的字詞"),
            ("官方", Password, Password, "名字太長或含有不可使用的字詞"),
            ("new", "", "", "請輸入密碼"),
            ("new", new string('x', 21), new string('x', 21), "密碼太長或含有不可使用的字詞"),
            ("new", Password, "plum", "兩次輸入的密碼不一致"),
            ("TAKEN", Password, Password, "使用者名稱已存在"),
        ];
        foreach (var (name, password, again, told) in tries)
            Tells(told, () => SignUp(name, password, again));

        Type(new string('n', 20)); // over the name that was refused
        Press(Key.Tab);
        Press(Key.Enter);
        Press(Key.Enter);
        Confirm("綁定成功");
        Assert.Equal(new string('n', 20), Open<SettingWindow>().mainNode!.adapterNode.mainNode.accountLabel.Text);
    }

    [Fact]
    public void Switching_there_and_back_loses_nothing_and_mixes_nothing()
    {
        var other = BoundGame("away", "other", gems: 11);
        var own = BoundGame("home", "own", gems: 22);

        Gems = 33; // not uploaded yet
        Hub.setAutoToggleWeaponSetting(true);
        Tap("accountChangeBtn");
        Assert.Equal(0, Open<LoginWindow>().viewNode.warns.SelectedIndex);
        Tells("目前已經登入這個帳號", () => SignIn("OWN", Password));
        Tells(Wrong, () => SignIn("other", "guess"));
        Reloads(() => SignIn("other", Password));
        Assert.Equal((other, 11, false), (Account.userId, Gems, Hub.settingData.autoToggleWeapon));

        OpenSettings();
        Tap("accountChangeBtn");
        Reloads(() => SignIn("own", Password));
        Assert.Equal((own, 33, true), (Account.userId, Gems, Hub.settingData.autoToggleWeapon));
        AssertNowhereKept(Password, log);
    }

    [Fact]
    public void Who_switches_meets_none_of_the_news_that_waited_for_the_one_before()
    {
        var his = SwitchWhileNewsWait();
        Assert.Equal("other", Account.BoundName);
        Living.CountPictures(); // collects the garbage
        Assert.Equal("", string.Join(", ", his.Select(static thing => thing.Target?.GetType().Name).OfType<string>()));
    }

    [Fact]
    public void What_he_reaches_while_an_upload_is_out_is_saved_before_he_switches()
    {
        var home = BeginToSwitch();
        Gems = 30;
        Main.mainData.UploadNow();
        Gems = 33;
        Reloads(() => home.viewNode.loginButton.Clicked.Raise()); // in the same frame, so before any answer

        Assert.Equal(33, GemsBackAtHome());
    }

    [Fact]
    public void He_stays_in_his_game_as_long_as_the_server_does_not_take_it()
    {
        BeginToSwitch();
        Gems = 33;
        Main.mainData.pack("refused", ResourceDataHandler.Instance.GetStringByEncrptUserData());
        Tells("存檔尚未上傳，暫時無法切換帳號，請重試", () => Tap("loginButton"));
        Assert.Equal("own", Account.BoundName);

        Main.mainData.packData.datas.Remove("refused");
        Reloads(() => Tap("loginButton"));
        Assert.Equal(33, GemsBackAtHome());
    }

    [Fact]
    public void A_guest_is_warned_before_he_switches_and_guessing_is_stopped()
    {
        Launch("home");
        OpenSettings();
        Tap("accountChangeBtn");
        Assert.Equal(1, Open<LoginWindow>().viewNode.warns.SelectedIndex);
        for (var i = 0; i < 5; i++)
            Tells(Wrong, () => SignIn("guessed", "guess"));
        Tells("嘗試次數過多，請稍後再試", () => SignIn("guessed", "guess"));
        Press(Key.Escape);
        Open<SettingWindow>();
    }

    [Fact]
    public void The_machine_that_was_left_does_not_write_over_the_game()
    {
        BoundGame("home", "traveller", gems: 1);
        Tap("closeButton");
        var away = World.NewPlayer("away");
        TestServer.Wait(() => away.Login(2, "traveller", Password));
        TestServer.Wait(() => away.Save("resource", """{"data":{"2":{"id":2,"count":500}}}"""));

        Gems = 2;
        Main.mainData.UploadNow();
        Open<BattleAlertWindow>();
        Reloads(() => Tap("confirmButton"));
        Assert.Equal(500, Gems);
    }

    [Fact]
    public async Task Deleting_takes_the_word_ends_the_account_and_begins_a_new_game()
    {
        var old = BoundGame("home", "leaver", gems: 777);
        Main.mainData.setNeedAutoAttack(ChapterMode.Normal, true);
        Tap("deleteDataBtn");
        foreach (var almost in new[] { "delete", "DELETE " })
        {
            Fill("inputLabel", almost);
            Tells("需要在下方輸入[color=#FF4425]DELETE[/color]才能刪除資料", () => Tap("confirmBtn"));
        }

        Type("DELETE");
        using (var line = LineFor(HttpUtils.Instance.accountRemoveBindRequest, Fault.Silence))
        {
            Tap("confirmBtn");
            Tap("confirmBtn");
            Reloads(() => line.FaultyCall = null);
            Assert.Single(line.Asked);
        }

        var fresh = Account.userId;
        Assert.NotEqual(old, fresh);
        Assert.NotEqual(777, Gems);
        Assert.False(Account.hasBindAccount);
        Assert.False(Main.mainData.getNeedAutoAttack(ChapterMode.Normal));

        Launch("home");
        Assert.Equal(fresh, Account.userId);
        Assert.NotEqual(777, Gems);
        Assert.Equal("用户名或密码错误", (await World.NewPlayer().Login(2, "leaver", Password)).Baseinfo.Message);
    }

    [Fact]
    public void Where_the_server_wants_it_a_new_player_signs_up_or_in_or_enters_as_a_guest()
    {
        LaunchAskingForName("home");
        Open<LoginWindow>();
        Reloads(() => SignUp("first", Password, Password));
        var user = Account.userId;
        Gems = 777;
        Upload();

        LaunchAskingForName("away");
        Open<LoginWindow>();
        Tells("使用者名稱已存在", () => SignUp("first", Password, Password));
        Tap("knownTab");
        Tells(Wrong, () => SignIn("first", "guess"));
        Reloads(() => SignIn("first", Password));
        Assert.Equal((user, 777), (Account.userId, Gems));

        LaunchAskingForName("third");
        Open<LoginWindow>();
        Reloads(() => Tap("guestButton"));
        Assert.False(Account.hasBindAccount);

        LaunchAskingForName("away");
        PlayUntil(() => IsOnMainScreen); // he is not asked again
        Assert.Equal(user, Account.userId);
        AssertNowhereKept(Password, log);
    }

    [Fact]
    public void A_game_that_looks_made_for_sale_waits_a_week()
    {
        Launch("home");
        var here = AccountSwitchObject.Here(Main.mainData);
        Assert.False(Asked(at: 1000).IsLocked(1000));

        here.equipmentDataRoot.dataList.First(static kind => kind.config is { isWeapon: true, quality.id: 4 }).addInstanceData();
        Assert.Equal(
            (true, false, false, false),
            (Asked(at: 1000).IsLocked(605_799), Asked(at: 1000).IsLocked(605_800), Asked(at: 0).IsLocked(1000), Asked(at: 1000, paid: 1).IsLocked(1000)));

        PopupManager.Instance.ShowWindow(new AccountSwitchWindow(here, Asked(at: NTPManager.Instance.time)));
        Tap(Open<AccountSwitchWindow>().mainNode!.adapterNode.mainNode.historyNode.selectButton);
        Confirm("監控鎖定");
        Confirm("沒有客服");
        Open<AccountSwitchWindow>();

        AccountSwitchObject Asked(int at, int paid = 0) => here with { self = false, firstQueryTime = at, payCount = paid };
    }

    [Fact]
    public void A_locked_account_gets_no_further_than_the_notice()
    {
        Launch("home");
        using (var database = new SqliteConnection($"Data Source={Directory.GetFiles(World.Folder, "*.db").Single()};Pooling=false"))
        {
            database.Open();
            new SqliteCommand("UPDATE users SET blocked = 1", database).ExecuteNonQuery();
        }

        PopupManager.Instance.ReloadLoadingScene();
        Assert.Contains("帳號已被鎖定", Open<SimpleAlertWindow>().mainNode!.adapterNode.contentNode.contentLabel.Text);
        Assert.True(Account.isBlock);
        Assert.Null(EducationUI.EducationNode.Instance);
    }

    [Fact]
    public void The_reminder_leads_to_the_binding_and_outside_services_say_that_they_are_not_here()
    {
        Launch("home");
        PopupManager.Instance.AddPopupOption(PopupNodeOption.BindRemindWindow);
        PopupManager.Instance.TriggerPopupOption();
        Open<BindRemindWindow>();
        Assert.True(Main.mainData.playerData.hadPopBindRemindWindow);
        Tap("btn");
        Open<BindWindow>();

        PopupManager.Instance.ShowWindow<BindSelectWindow>();
        Tells("暫不支援該登入方式", () => Tap("appleBtn"));
    }

    /// <summary>Creates a game with a bound account. Leaves the settings open.</summary>
    /// <returns>The player's id.</returns>
    private string BoundGame(string profile, string name, int gems)
    {
        Launch(profile);
        Gems = gems;
        BeginToBind();
        SignUp(name, Password, Password);
        Confirm("綁定成功");
        PlayUntil(() => Main.mainData.packStatus != PackStatus.Stay);
        Open<SettingWindow>();
        return Account.userId!;
    }

    /// <summary>Begins to switch from the game "own" to "other": everything is typed, and nothing is sent.</summary>
    private LoginWindow BeginToSwitch()
    {
        BoundGame("away", "other", gems: 11);
        BoundGame("home", "own", gems: 22);
        Tap("accountChangeBtn");
        var window = Open<LoginWindow>();
        Fill("nameNode", "other");
        Fill("pwdNode", Password);
        return window;
    }

    /// <returns>The game that was left, and its news. No local variable of the test may keep them.</returns>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference[] SwitchWhileNewsWait()
    {
        BeginToSwitch();
        Hub.addVipPoint(5);
        Hub.addVipPoint(5, temp: true); // waits for the flying points, too
        List<object> his = [Hub, .. UIRoot.Instance.Children.OfType<VipUI.VipGetNode>()];
        Assert.Equal(3, his.Count);

        Tap("loginButton");
        PlayUntil(static () => Top == null); // the main screen lives on for a moment
        his.Add(PopupManager.Instance.patronWindow = new RewardWindow(new SimpleRewardListConfig()));
        PopupManager.Instance.AddPopupOption(PopupNodeOption.PatronWindow);
        Reloads(static () => { });
        return [.. his.Select(static thing => new WeakReference(thing))];
    }

    private static double GemsBackAtHome()
    {
        OpenSettings();
        Tap("accountChangeBtn");
        Reloads(() => SignIn("own", Password));
        return Gems;
    }

    private static void OpenSettings()
    {
        Tap("avatarNode");
        Open<SettingWindow>();
    }

    private static void BeginToBind()
    {
        OpenSettings();
        Tap("accountBondageBtn");
        Confirm("未綁定過的資料");
        Open<BindWindow>();
    }

    private static void SignUp(string name, string password, string again)
    {
        Fill("nameNode", name);
        Fill("pwdNode", password);
        Fill("repeatNode", again);
        Tap("registerButton");
    }

    private static void SignIn(string name, string password)
    {
        Fill("nameNode", name);
        Fill("pwdNode", password);
        Assert.True(TextInput.Focused!.Password);
        Tap("loginButton");
    }

    private static void Choose(bool history)
    {
        var saves = Open<AccountSwitchWindow>().mainNode!.adapterNode.mainNode;
        Tap((history ? saves.historyNode : saves.currentNode).selectButton);
        Open<AccountSwitchResultWindow>();
    }

    private static void Upload()
    {
        Main.mainData.UploadNow();
        PlayUntil(() => Main.mainData.packStatus != PackStatus.Stay);
    }

    private void LaunchAskingForName(string profile)
    {
        BeginLaunch(profile);
        HttpUtils.Instance.sysConfigRequestSuccEvent += static sys => sys.initialize(new() { ["loginWindow"] = true });
    }
}
