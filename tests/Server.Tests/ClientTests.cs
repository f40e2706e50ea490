/*
 * Runs the game's HTTP calls, login and time synchronisation against a real server started for
 * each test. The constructor points HttpConfig at that server, and the tests that need a bad line
 * put a FaultyServer before it and send the game there instead. Calls only move on while frames
 * are played, so a test sends, plays until a status, event or counter changes, and then asserts.
 * The time tests compare NTPManager with serverClock, the clock that the server was given.
 */
namespace Server.Tests;

/// <summary>The game's side of its communication with the server, tested with the real one.</summary>
public sealed class ClientTests : GameTest
{
    /// <summary>
    /// The server runs on this clock and ServerSeconds reads the same one, so the expected time
    /// does not depend on the machine that runs the tests.
    /// </summary>
    private readonly SetClock serverClock = new(new DateTimeOffset(2026, 5, 4, 3, 2, 1, TimeSpan.Zero), TimeZoneInfo.Utc);

    /// <summary>
    /// xUnit makes a new instance for each test, so the server's address is set anew even after a
    /// test that had sent the game to a FaultyServer.
    /// </summary>
    public ClientTests()
    {
        HttpConfig.UseServer(StartServer(TestServer.Tables, serverClock).Running.Address);
        DeviceUtils.InitInfo();
    }

    private long ServerSeconds => serverClock.GetUtcNow().ToUnixTimeSeconds();

    [Fact]
    public void A_new_player_gets_in_saves_and_finds_his_game_again()
    {
        var http = HttpUtils.Instance;
        SysConfig? told = null;
        // The handler is added before the request goes out, so the answer cannot be missed.
        http.sysConfigRequestSuccEvent += config => told = config;
        http.sysConfigRequest.request();
        PlayUntil(() => told != null);
        Assert.Equal($"{World.Running.Address}/logic/api/v1/", told!.curUrl!.logicUrl);

        NTPManager.Instance.synchronizeTime();
        PlayUntil(() => NTPManager.Instance.isEffective);
        Assert.InRange(NTPManager.Instance.time - ServerSeconds, 0, 10);

        var account = new AccountData();
        account.reloadByConfig(new AccountConfig());
        account.Listen();
        // Counts both logins of this test: the first wait is for 1, the one after the second
        // loginStart for 2.
        var entered = 0;
        account.loginFinishAction += (_, _, _) => entered++;
        account.loginStart();
        PlayUntil(() => entered == 1);
        Assert.Equal(24, account.userId!.Length);
        Assert.InRange(account.orderId, 100_000_000, 999_999_999);

        DatabaseManager.Instance.setSecretSourceKey(account.userId);
        // Nothing has been saved for the new account yet, so the call is answered, but as a
        // failure with status -99.
        Send(http.userGetRequest, http.userGetRequest.request);
        Assert.Equal((HttpStatus.Fail, -99), (http.userGetRequest.status, http.userGetRequest.responseParam.status));

        var table = DatabaseManager.Instance.getEncryptValue("""{"stage":4}""", "");
        Send(http.packUpdateRequest, () => http.packUpdateRequest.request(new Dictionary<string, string> { ["chapter"] = table }, 50));
        Assert.Equal(HttpStatus.Succ, http.packUpdateRequest.status);

        account.loginStart(); // as at the next start of the program
        PlayUntil(() => entered == 2);
        Send(http.userGetRequest, http.userGetRequest.request);
        Assert.Contains("\"stage\":4", StringConvert.GZipDecompressString(http.userGetRequest.answer.Data.Json));

        Send(http.accountBlockRequest, http.accountBlockRequest.request);
        Assert.Equal(HttpStatus.Succ, http.accountBlockRequest.status); // its signature fits
    }

    [Fact]
    public async Task A_server_that_is_gone_is_asked_again_as_often_as_the_call_allows()
    {
        // This request is not taken from HttpUtils, so it has to be initialized by hand before
        // use.
        var request = new FriendGetHttpRequest();
        request.initialize();
        request.retryCount = 3;
        var failures = 0;
        request.requestFailEvent += _ => failures++;
        await World.Running.DisposeAsync();
        request.request();
        PlayUntil(() => request.status == HttpStatus.Fail);
        // One failure in spite of a retryCount of 3: the event tells the end of the whole call and
        // not of each try.
        Assert.Equal((1, HttpErrorNo.StatusError), (failures, request.responseParam.errno));
        await World.Restart();
    }

    [Fact]
    public void Each_of_two_calls_at_once_is_repeated_and_told_with_its_own_message()
    {
        using var line = new FaultyServer(World.Running.Address) { FaultyCall = "logic/clan/search", Fault = Fault.Lost };
        HttpConfig.UseServer(line.Address);
        var (search, ended) = (HttpUtils.Instance.clanSearchRequest, new List<ClanSearchType>());
        search.retryCount = 1;
        // The body is read at the moment of the event, so the list shows whose message the request
        // held when each call ended.
        search.requestFailEvent += _ => ended.Add((ClanSearchType)search.body.Type); // nobody is logged in

        search.request(ClanSearchType.Id, 123456789, "");
        search.request(ClanSearchType.Recommend, -1, "");
        // The fault stays until both first tries have reached the line and is then lifted, so that
        // the repeats get through. Two tries and two repeats make the four calls counted below.
        PlayUntil(() => line.Asked.Count == 2);
        line.FaultyCall = null;
        PlayUntil(() => search.status != HttpStatus.Send);

        // Either call may end first, hence the sorting.
        Assert.Equal([ClanSearchType.Id, ClanSearchType.Recommend], ended.Order());
        Assert.Equal(4, line.Asked.Count);
    }

    [Fact]
    public void The_server_answers_every_call_that_the_game_makes_in_play()
    {
        const int Unknown = -404;
        PackageBinders.BindAll();
        SettingManager.Instance.AddCommonPackage(); // some refusals bring an alert
        // Exactly these calls must come back as unknown. The test fails when the server lacks any
        // other call, and also when it learns one of these, which then has to leave the list.
        string[] neverSent =
        [
            AccountHttp.DeviceToken, ClanHttp.AddMessage, ClanHttp.Dissolve, ClanHttp.RefreshTrial, RaceHDRankHttp.GetNoCnt,
            RankHttp.GetRule, RedeemHttp.Get, ScoreRankHttp.GetRule, TrialHDRankHttp.GetRule,
        ];
        // Reflection finds the requests, so a call added to HttpUtils as a public property is
        // tested without a change here.
        var requests = typeof(HttpUtils).GetProperties().Select(property => property.GetValue(HttpUtils.Instance)).OfType<HttpRequest>().ToList();
        // Many of these calls are refused for want of sensible arguments or a login. That is fine
        // here, since only the unknown status counts against the server.
        foreach (var request in requests)
            Send(request, request.request);

        Assert.Contains(requests, request => request.status == HttpStatus.Succ);
        Assert.Equal(
            neverSent.Order(), requests.Where(request => request.responseParam.status == Unknown).Select(request => request.tag).Order());
    }

    [Fact]
    public void The_player_sees_that_he_waits_once_a_call_has_taken_half_a_second()
    {
        using var slow = new FaultyServer(World.Running.Address) { FaultyCall = "logic/clan/create", Fault = Fault.Silence };
        HttpConfig.UseServer(slow.Address);
        var shown = new List<(bool IsShown, double After)>();
        var request = HttpUtils.Instance.clanCreateRequest;
        NotificationCenter.Default.Register(
            NetworkNotification.NetworkLoading, this, notice => shown.Add(((bool)notice.UserInfo!, Time.SinceStart - request.sendTime)));

        request.request("tea house");
        PlayUntil(() => shown.Count > 0);
        // The silence is lifted only after the first notice, so the call is surely still open when
        // the player is told to wait.
        slow.FaultyCall = null;
        PlayUntil(() => request.status != HttpStatus.Send);

        // Shown once and hidden once, with no flicker in between.
        Assert.Equal([true, false], shown.Select(change => change.IsShown));
        Assert.True(shown[0].After >= 0.5, $"shown after {shown[0].After} s");
    }

    [Fact]
    public void An_answer_that_never_comes_is_given_up()
    {
        using var silent = new FaultyServer(World.Running.Address) { FaultyCall = "cloud/ntp/time", Fault = Fault.Silence };
        var answers = new List<WebAnswer?>();

        WebRequest.Get($"{silent.Address}/cloud/api/v1/ntp/time", 1, answers.Add);
        PlayUntil(() => answers.Count > 0);
        silent.FaultyCall = null;

        // Giving up is told by a single null, so the callback has to expect an answer that is
        // null.
        Assert.Equal([null], answers);
    }

    /// <summary>
    /// A shift of 179 seconds is taken for time that has passed, while half an hour in either
    /// direction makes the time uncertain until the server is asked.
    /// </summary>
    [Theory]
    [InlineData(179, false)]
    [InlineData(1800, true)]
    [InlineData(-1800, true)]
    public void A_clock_that_was_turned_while_the_player_was_away_is_compared_with_the_servers(int turned, bool compared)
    {
        // The machine starts 100 seconds behind, so the first synchronisation already has
        // something to correct.
        Time.LetFramesDriveTheClock(serverClock.GetUtcNow().AddSeconds(-100));
        var time = NTPManager.Instance;
        time.canRetry = true;
        PlayUntil(() => time.isEffective);
        Assert.InRange(time.time - ServerSeconds, 0, 2);

        AppLife.Leave();
        Time.MoveClock(TimeSpan.FromSeconds(turned));
        AppLife.Return();
        Assert.Equal(!compared, time.isEffective);
        PlayUntil(() => time.isEffective);

        // Without a comparison the game's time keeps the shift, so with 179 these seconds are
        // taken off before the check. After a comparison nothing is left to take off.
        Assert.InRange(time.time - ServerSeconds - (compared ? 0 : turned), 0, 2);
    }

    [Theory]
    [InlineData(-2)]
    [InlineData(2)]
    public void With_a_clock_that_is_hours_off_the_game_goes_on_in_the_servers_time(int hours)
    {
        Time.LetFramesDriveTheClock(serverClock.GetUtcNow().AddHours(hours));
        var (time, asked, uncertain) = (NTPManager.Instance, 0, 0);
        time.canRetry = true;
        time.synchronizeSuccEvent += () => asked++;
        PlayUntil(() => asked > 0);
        // The state is looked at once a second, and a single uncertain second fails the test: a
        // wrong machine clock must not make the game doubt its time again and again.
        for (var second = 0; second < 12; second++)
        {
            Play(1);
            uncertain += time.isEffective ? 0 : 1;
        }

        Assert.Equal(0, uncertain);
        Assert.InRange(time.time - ServerSeconds, 0, 8);

        // Moving by the opposite of the offset makes the machine right. The correction learned
        // before would now be wrong by hours, and seven seconds must be enough to replace it.
        Time.MoveClock(TimeSpan.FromHours(-hours)); // his machine sets it right
        Play(7);
        Assert.InRange(time.time - ServerSeconds, 0, 8);
    }

    [Fact]
    public void Time_that_the_server_did_not_tell_is_asked_for_again_after_five_seconds()
    {
        using var broken = new FaultyServer(World.Running.Address) { FaultyCall = "cloud/ntp/time", Fault = Fault.Refuse };
        HttpConfig.UseServer(broken.Address);
        Time.LetFramesDriveTheClock(serverClock.GetUtcNow());
        var time = NTPManager.Instance;
        var (failed, asked) = (false, 0);
        time.synchronizeFailEvent += () => failed = true;
        time.synchronizeStartEvent += () => asked++;
        time.canRetry = true;
        PlayUntil(() => failed);
        // The line is mended before the wait, so only the game's own pause holds the second
        // question back. After 4.5 seconds there has still been one.
        broken.FaultyCall = null;

        Play(4.5);
        Assert.Equal((1, false), (asked, time.isEffective));
        PlayUntil(() => time.isEffective);
        Assert.Equal(2, asked);
    }

    [Fact]
    public void Time_goes_on_though_the_first_question_after_a_long_absence_fails()
    {
        using var server = new FaultyServer(World.Running.Address);
        HttpConfig.UseServer(server.Address);
        Time.LetFramesDriveTheClock(serverClock.GetUtcNow());
        var (time, failed) = (NTPManager.Instance, false);
        time.canRetry = true;
        PlayUntil(() => time.isEffective);

        (server.Fault, server.FaultyCall) = (Fault.Refuse, "cloud/ntp/time");
        time.synchronizeFailEvent += () => failed = true;
        AppLife.Leave();
        // Ten minutes are enough for the return to ask the server; otherwise the wait for a
        // failure below would never end.
        Time.MoveClock(TimeSpan.FromMinutes(10));
        AppLife.Return();
        PlayUntil(() => failed);

        server.FaultyCall = null;
        PlayUntil(() => time.isEffective);
    }

    /// <summary>
    /// Plays until the call has ended, well or badly, and leaves the judgement to the caller. A
    /// request used twice still has its old status beforehand, so the wait relies on send changing
    /// that at once.
    /// </summary>
    private static void Send(HttpRequest request, Action send)
    {
        send();
        PlayUntil(() => request.status is HttpStatus.Succ or HttpStatus.Fail);
    }
}
