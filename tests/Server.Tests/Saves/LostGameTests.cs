/*
 * Runs the whole program from its start scene with a LocalServer, and harms profile, database,
 * clock or content between runs. Start closes the run before and begins a new one; Enter also
 * waits for the main screen, so tests that expect a question or an error on the way use Start.
 * Close quits the game first and stops the server after it. Progress is counted in treasures of
 * gold, which may survive in the profile's player.store, in the server's games.db or in both.
 */
using System.Net;
using System.Reflection;

namespace Server.Tests;

/// <summary>The whole program from its splash on, with its own server, while disk, clock and files go wrong around it.</summary>
public sealed class LostGameTests : GameTest
{
    /// <summary>More gold than any battle of these tests gives.</summary>
    private const double Treasure = 1e9;

    /// <summary>
    /// Null while no run is open; Close and StopServer then do nothing.
    /// </summary>
    private LocalServer? server;

    /// <summary>
    /// Stops the server that the last run of a test leaves behind.
    /// </summary>
    public LostGameTests() => AtEnd(StopServer);

    private static int Treasures => (int)(Hub.resourceShowCount(Resource.Gold) / Treasure);

    private string Data => Path.Join(Folder, "server");

    private string Database => Path.Join(Data, "games.db");

    [Fact]
    public void On_a_quick_machine_the_name_stands_for_its_second_and_the_main_screen_replaces_it()
    {
        Start("home");
        // Loads the configuration to its end in advance, as a quick machine would, so that what is
        // left to measure is the time the name stands.
        for (var rest = ConfigLoading.Run(); rest.MoveNext();) { }
        PlayUntil(static () => EducationUI.EducationNode.Instance != null);
        Assert.InRange(Time.SinceStart, 0.9, 2);
        PlayUntil(() => IsOnMainScreen);
        Frames(2);
        Assert.Empty(UIRoot.Instance.Children.OfType<StartUI.StartNode>());
        Assert.Null(SceneObject.Find(nameof(StartController)));
        Assert.False(Engine.Window.Screen.IsHurried); // or the fight would jerk
    }

    [Theory]
    [InlineData("folder deleted")]
    [InlineData("emptied")]
    [InlineData("cut short")]
    [InlineData("one table lost")]
    [InlineData("one table damaged")]
    [InlineData("yesterday's")]
    public void The_profile_gives_back_what_the_database_has_lost(string harm)
    {
        Enter("home");
        Hub.udpateUserName("Ann");
        FindTreasure(upload: true);
        Close();
        // Read while the server is stopped. This copy holds one treasure and the profile will hold
        // two, so the second can only come back from the profile.
        var yesterday = File.ReadAllBytes(Database);
        Enter("home");
        FindTreasure(upload: true);
        Close();

        // The harm is done while no server has the database open. The file that is cut short and
        // yesterday's both come from the older copy: one keeps its first 10,000 bytes, the other
        // is whole but a treasure behind.
        if (harm == "folder deleted")
            Directory.Delete(Data, recursive: true);
        else if (harm == "one table lost")
            Change("DELETE FROM saves WHERE name = 'resource'");
        else if (harm == "one table damaged")
            Damage("resource");
        else
            File.WriteAllBytes(Database, harm switch { "emptied" => [], "cut short" => yesterday[..10_000], _ => yesterday });
        Start("home");
        // Only this harm brings an alert, or the others would not reach the main screen untouched.
        // The broken file is kept under another name with all of its 10,000 bytes.
        if (harm == "cut short")
        {
            Confirm(Data);
            Assert.Equal(10_000, new FileInfo(Assert.Single(Directory.GetFiles(Data, "*.damaged-*"))).Length);
        }

        PlayUntil(() => IsOnMainScreen);
        Assert.Equal((2, "Ann"), (Treasures, Hub.playerData.showName));

        Upload();
        // Without these marks the next launch has to go by the server's state. The keys are copied
        // to an array first, because the loop deletes from what it lists.
        foreach (var key in KeyValueStore.Player.Keys.Where(key => key.EndsWith(".uploaded")).ToArray())
            KeyValueStore.Player.Delete(key);
        Enter("home"); // by the server alone
        Assert.Equal((2, "Ann"), (Treasures, Hub.playerData.showName));
    }

    [Fact]
    public void His_other_machine_which_has_no_copy_of_a_damaged_table_gets_the_last_whole_one()
    {
        Enter("home");
        // Copied before the first treasure, so the other machine can get its gold from the server
        // only. Copying closes the run, which is why home is entered again.
        CopyHomeTo("away");
        Enter("home");
        for (var treasure = 0; treasure < 3; treasure++)
            FindTreasure(upload: true);
        Close();
        // Overwrites the newest state of the table with zero bytes of the same length and leaves
        // the older states whole.
        Damage("resource");
        Enter("away");
        // The newest state may be the only one with the third treasure or may repeat one before
        // it, hence two or three.
        Assert.InRange(Treasures, 2, 3);
    }

    /// <summary>Otherwise he would go on there with an older table, or begin it anew, and lose what it held at home, too.</summary>
    [Fact]
    public void A_new_machine_gets_a_damaged_table_from_the_last_days_copy()
    {
        const int Sword = 2400;
        Enter("home");
        CopyHomeTo("away");
        Enter("home");
        // The sword comes last and in an upload of its own, so an older state of the table would
        // show the first weapon without it.
        foreach (var weapon in (int[])[2401, Sword])
        {
            Give($"equipment{weapon}", 1);
            Frames(3);
            Upload();
        }

        Enter("home", daysAhead: 1); // the server copies its database
        Upload();
        Close();
        Damage("equipment");

        Enter("away", daysAhead: 1);
        Assert.True(HasSword());
        FindTreasure(upload: true);
        Close();
        // Without the daily copies, the sword must have found its way back into the database or
        // the profile.
        Directory.Delete(Path.Join(Data, "copies"), recursive: true);
        Enter("away", daysAhead: 1);
        Assert.True(HasSword());
        Upload();
        Enter("home", daysAhead: 1);
        // Home must take over the treasure found away and still have the sword.
        Assert.Equal((1, true), (Treasures, HasSword()));

        static bool HasSword() => Hub.getEquipmentInstances().Exists(static piece => piece.config.id == Sword);
    }

    [Fact]
    public void The_server_gets_the_settings_that_an_older_game_kept_on_the_device_alone()
    {
        Enter("home");
        Hub.setAutoToggleWeaponSetting(true);
        Upload();
        // Together with the deleted mark and the deleted row below, this leaves the settings on
        // the device alone, with no sign of an upload.
        DatabaseManager.Instance.setValue("setting", JsonParse.SerializeObject(SettingDataHandler.Instance.userData!), "");
        KeyValueStore.Player.Delete("setting.uploaded");
        Close();
        // Comes after Close, because a game still running could upload the table again.
        Change("DELETE FROM saves WHERE name = 'setting'");
        Enter("home");
        Assert.True(Hub.settingData.autoToggleWeapon);

        Upload();
        // Now the other way round: the device loses its copy, and the upload just made must bring
        // the setting back.
        KeyValueStore.Player.Delete("setting");
        KeyValueStore.Player.Delete("setting.uploaded");
        Enter("home"); // by the server alone
        Assert.True(Hub.settingData.autoToggleWeapon);
    }

    [Theory]
    [InlineData("deleted")]
    [InlineData("emptied")]
    [InlineData("overwritten")]
    public void The_server_gives_back_what_the_profile_has_lost(string harm)
    {
        Enter("home");
        FindTreasure(upload: true);
        Close();
        var store = Path.Join(Folder, "home/player.store");
        // Emptied leaves a file of no bytes, overwritten one of 100,000 zero bytes.
        if (harm == "deleted")
            File.Delete(store);
        else
            File.WriteAllBytes(store, new byte[harm == "emptied" ? 0 : 100_000]);

        Enter("home");
        Assert.Equal(1, Treasures);
        // The second launch shows that the profile filled by the first one can be used again.
        Enter("home");
        Assert.Equal(1, Treasures);
    }

    [Fact]
    public void What_he_did_just_before_closing_the_game_is_there_on_his_other_machine()
    {
        Enter("home");
        CopyHomeTo("away");
        Enter("home");
        // No upload is asked for here; the closing within the next Enter has to send the treasure.
        FindTreasure(upload: false);
        Enter("away");
        Assert.Equal(1, Treasures);
    }

    [Theory]
    [InlineData(365)]
    [InlineData(-365)]
    public void An_unsent_pack_counts_until_another_login_uploads_whatever_the_clock_says(int daysAhead)
    {
        Enter("home");
        FindTreasure(upload: true);
        CopyHomeTo("away");

        // The clock is now a year ahead or behind, so the save that counts cannot be chosen by its
        // time.
        Enter("home", daysAhead);
        FindTreasure(upload: false);
        // Killed rather than closed, so that the treasure stays in the profile without being sent.
        Kill();
        Enter("home", daysAhead);
        Assert.Equal(2, Treasures);

        Kill();
        Enter("away");
        Give("gold", 3 * Treasure);
        Upload();
        Enter("home");
        // Away had the one uploaded treasure and added three, which makes 4. Home had 2, but
        // another login has uploaded since, so the server's state wins and the two are not added
        // up.
        Assert.Equal(4, Treasures);
        // The pack that lost is kept in the profile under a key of its own.
        Assert.Single(KeyValueStore.Player.Keys, key => key.EndsWith(".overtaken"));
    }

    /// <summary>He plays for a while without a line to the server, and then on another machine.</summary>
    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 4)]
    public void Who_has_gone_on_in_two_places_chooses_which_game_he_keeps(bool here, int treasures)
    {
        Enter("home");
        FindTreasure(upload: true);
        CopyHomeTo("away");
        Enter("home");
        Hub.accountData!.isBlock = true; // nothing is uploaded
        // A gem in each of six minutes makes this a game that went on for a while. The single
        // unsent pack of the test above is overtaken without a question.
        for (var minute = 0; minute < 6; minute++)
        {
            Skip(TimeSpan.FromMinutes(1));
            Give("gem", 1);
            Frames(3);
        }

        // Both places start from one treasure: home comes to 1 + 2 = 3, the other machine to 1 + 3
        // = 4.
        Give("gold", 2 * Treasure);
        Frames(3);
        Kill();

        Enter("away");
        Give("gold", 3 * Treasure);
        Upload();
        Start("home");
        var question = Open<SimpleAlertWindow>();
        // Confirming keeps the game of this machine, cancelling takes the one from the server.
        Tap(here ? question.ConfirmButton : question.CancelButton);
        PlayUntil(() => IsOnMainScreen);
        Assert.Equal(treasures, Treasures);

        // The choice must last: once uploaded, it is what both machines show, and nobody is asked
        // again.
        Upload();
        Enter("away");
        Assert.Equal(treasures, Treasures);
        Enter("home");
        Assert.Equal(treasures, Treasures);
    }

    [Fact]
    public void An_upload_whose_answer_never_came_is_not_taken_for_another_machines()
    {
        Enter("home");
        Give("gold", Treasure);
        Hub.UploadNow();
        Frames(1); // it is packed and sent
        MainThread.WaitForWork(); // the server has it, but no frame brings the answer
        // Found after the upload was packed, so only the profile has it. If the server's state
        // passed for another machine's, this treasure would be lost and one would remain.
        Give("gold", Treasure);
        Enter("home");
        Assert.Equal(2, Treasures);
    }

    [Fact]
    public void A_server_that_cannot_start_is_explained_and_started_again()
    {
        var obstacle = Directory.CreateDirectory(Path.Join(Data, "lock")); // unlike missing rights, this stops the superuser too
        var log = RecordLog();
        Start("home");
        Confirm($"權限後重試。\n{Data}");
        // Confirming tries again. The obstacle is still there, so a new alert must come, and until
        // then the game must not have sent the server any request.
        Open<SimpleAlertWindow>();
        Assert.DoesNotContain(log, line => line.StartsWith("post:"));

        obstacle.Delete();
        Confirm(Data);
        PlayUntil(() => IsOnMainScreen);
    }

    [Fact]
    public void An_older_game_leaves_a_newer_ones_save_alone_and_asks_for_the_update()
    {
        const string step = "of a newer game";
        Enter("home");
        FindTreasure(upload: true);
        // A version above the game's own marks the profile as one that a newer game has used.
        UserDefaults.SetStringToUserDefaults("99.0", CommonConfig.AppVersionKey);
        Close();
        Start("home");
        Play(3, framesPerSecond: 10);
        Assert.Single(UIRoot.Instance.Children.OfType<CannotStartScreen>());
        // The refused start must not have written its own version over the newer one.
        Assert.Equal("99.0", UserDefaults.StringFromUserDefaults(CommonConfig.AppVersionKey));

        // An older version lets the profile pass, so that this time it is the server that refuses.
        UserDefaults.SetStringToUserDefaults("0.9", CommonConfig.AppVersionKey);
        Change($"INSERT INTO schemaSteps VALUES ('{step}')"); // another player's newer game has changed the server's tables
        Start("home");
        Open<SimpleAlertWindow>();

        // With the unknown step gone, confirming is enough to start the server again, without a
        // new program.
        Change($"DELETE FROM schemaSteps WHERE name = '{step}'");
        Confirm("請先更新遊戲");
        PlayUntil(() => IsOnMainScreen);
        Assert.Equal(1, Treasures);
    }

    [Fact]
    public void The_machines_proxy_is_not_asked_for_the_local_server()
    {
        var usual = HttpClient.DefaultProxy;
        // The proxy holds for the whole process, so the usual one is put back for the tests that
        // follow.
        AtEnd(() => HttpClient.DefaultProxy = usual);
        HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:9");
        Enter("home");
        // Addresses elsewhere must still go through the proxy, recognised here by its port.
        Assert.Equal(9, new DirectLoopback().GetProxy(new Uri("https://portraits.example"))!.Port);
    }

    [Fact]
    public void No_other_user_can_read_profile_or_database_also_of_earlier_versions()
    {
        // Windows has no Unix file modes, and reading them there throws.
        if (OperatingSystem.IsWindows())
            return;

        Enter("home");
        string[] paths =
        [
            Folders.PersistentPath, Path.Join(Folders.PersistentPath, "player.store"), Data, Database, Database + "-wal",
        ];
        // Brings the files of a game in use into being before the folders are listed; the list is
        // read only in the loop below.
        Upload();
        var inside = new[] { Folders.PersistentPath, Data }
            .SelectMany(static folder => Directory.GetFileSystemEntries(folder, "*", SearchOption.AllDirectories));
        // The mask keeps the rights of group and others: 0600 gives 0, while 0644 would leave 044.
        // The path stands in both tuples so that a failure names the file.
        foreach (var path in paths.Concat(inside))
            Assert.Equal((path, 0), (path, (int)File.GetUnixFileMode(path) & 0b000_111_111));

        Close();
        // Gives the files the wider rights of an earlier version, which the next run must take
        // away. The -wal file may be gone after closing, so only paths that exist are changed.
        foreach (var path in paths.Where(Path.Exists))
            File.SetUnixFileMode(path, File.GetUnixFileMode(path) | UnixFileMode.OtherRead | UnixFileMode.GroupRead);
        Enter("home");
        foreach (var path in paths)
            Assert.Equal((path, 0), (path, (int)File.GetUnixFileMode(path) & 0b000_111_111));
    }

    [Theory]
    [InlineData("PatchManifest.bytes", false)]
    [InlineData("6f3d2c2106350e2d091b021cd812d8b6.resource", false)] // the index
    [InlineData("config/module.resource", false)]
    [InlineData("config/foe.resource", true)]
    public void Damaged_content_stops_the_game_with_the_files_name(string name, bool keepsLength)
    {
        var content = Path.Join(Folder, "installed");
        foreach (var file in Directory.GetFiles(Folders.PackagedPath, "*", SearchOption.AllDirectories))
        {
            var thing = PathTool.GetRegularPath(Path.GetRelativePath(Folders.PackagedPath, file));
            var copy = Path.Join(content, thing);
            PathTool.CreateFileDirectory(copy);
            // The named file is left out or, with its length kept, ends in a zero byte, so that
            // only a look at its content can tell.
            if (thing == name)
            {
                if (keepsLength)
                    File.WriteAllBytes(copy, [.. File.ReadAllBytes(file)[..^1], 0]);
            }
            else if (thing.StartsWith("config/"))
            {
                File.Copy(file, copy);
            }
            else
            {
                // Files outside config get their length without their content, which saves copying
                // them. Those directly in the top folder are written in full.
                using var sparse = File.Create(copy);
                if (Path.GetDirectoryName(copy) == content)
                    sparse.Write(File.ReadAllBytes(file));
                sparse.SetLength(new FileInfo(file).Length);
            }
        }

        Start("home", content: content);
        Play(3, framesPerSecond: 10);
        ExpectError(name);
        var screen = Assert.Single(UIRoot.Instance.Children.OfType<CannotStartScreen>());
        Assert.Contains(screen.Children, child => child is TextField text && text.Text.EndsWith(name));
        // The game must stop before it writes anything to the profile or creates the server's
        // folder.
        Assert.Empty(KeyValueStore.Player.Keys);
        Assert.False(Directory.Exists(Data));
    }

    [Fact]
    public void The_warning_stays_for_as_long_as_the_disk_is_full()
    {
        Enter("home");
        const BindingFlags hidden = BindingFlags.Instance | BindingFlags.NonPublic;
        // Reaches through two private fields to the stream behind the profile's store, so that it
        // can be exchanged while the game runs.
        var store = typeof(KeyValueStore).GetField("file", hidden)!.GetValue(KeyValueStore.Player);
        var file = typeof(KeyValueFile).GetField("file", hidden)!;
        // The real stream is kept, to be put back once there is room again.
        var whole = file.GetValue(store);
        using var full = new FullDisk(Path.Join(Folder, "full"));
        file.SetValue(store, full);
        FindTreasure(upload: false);
        Play(12, framesPerSecond: 10);
        ExpectError("No space");
        Assert.Same(UIRoot.Instance, Global.Instance.SaveWarning?.Parent);

        // With unsaved progress, closing must ask first and name the folder; cancelling lets the
        // game go on.
        AppLife.Close();
        var question = Open<BattleAlertWindow>();
        Assert.Contains(Folders.PersistentPath, question.mainNode!.adapterNode.contentNode.contentLabel.Text);
        Assert.False(GameLoop.HasQuit);
        Tap(question.CancelButton);
        file.SetValue(store, whole);
        // Nothing is tapped here: the warning must go away by itself once writing works again, and
        // the treasure found meanwhile must be in the save.
        PlayUntil(() => Global.Instance.SaveWarning == null);
        Enter("home");
        Assert.Equal(1, Treasures);
    }

    private static void FindTreasure(bool upload)
    {
        Give("gold", Treasure);
        // Gives the gold time to reach the profile's save before a test goes on to kill or close
        // the game.
        Frames(3);
        if (upload)
            Upload();
    }

    private static void Upload()
    {
        var arrived = false;
        Hub.UploadNow(well => arrived = well);
        // Waits for an answer that reports success; a failed upload leaves arrived false, and
        // PlayUntil gives up in the end.
        PlayUntil(() => arrived);
    }

    private void CopyHomeTo(string profile)
    {
        // The file is copied only after the game has let go of it. No run is open afterwards, so
        // the caller has to enter one.
        Close();
        Directory.CreateDirectory(Path.Join(Folder, profile));
        File.Copy(Path.Join(Folder, "home/player.store"), Path.Join(Folder, profile, "player.store"));
    }

    private void Change(string statement)
    {
        // Works on the database directly, past the server, and closes the connection again so that
        // the next run finds it free.
        using var connection = new DatabaseFile(Data, TimeProvider.System).Connect();
        connection.Run(statement);
    }

    /// <summary>Damages the last state of a table.</summary>
    private void Damage(string table) =>
        Change($"UPDATE saves SET json = zeroblob(length(json)) WHERE state = (SELECT max(state) FROM saves WHERE name = '{table}')");

    private void Enter(string profile, int daysAhead = 0)
    {
        Start(profile, daysAhead);
        PlayUntil(() => SamplePlayer.IsOnMainScreen && Top?.Content is not LoadingUI.LoadingNode);
    }

    private void Start(string profile, int daysAhead = 0, string? content = null)
    {
        // The run before has to end first, or two servers would work on the same folder.
        Close();
        StartProgram(profile, FirstDay.AddDays(daysAhead));
        // StartProgram has set the profile's folder, which is kept; only the packaged content is
        // exchanged, and null stands for the usual one.
        Folders.Use(Folders.PersistentPath, content);
        HttpConfig.BaseLogicUrl = HttpConfig.BaseCloudUrl = ""; // as in a fresh program
        server = new LocalServer(Data, 0);
        // The server is only handed over here. The start scene starts it, and does so again when
        // he confirms an alert about a failed start.
        StartController.Register(server.Start);
        LoadingController.Register();
        EducationController.Register();
        SceneLoader.Load(nameof(SceneName.Start));
    }

    private void Close()
    {
        if (server == null)
            return;

        // The server must still run while the game quits, so that the last changes can reach it.
        Global.Instance.quitApplication();
        // Moves on to a profile of its own at the same time of day, so that the files of the one
        // just played can be copied or harmed.
        StartProgram("store", Now);
        StopServer();
    }

    private void StopServer()
    {
        if (server is { } running)
            TestServer.Wait(async () => await running.DisposeAsync());
        // Lets StopServer be called again at the end of the test without disposing the same server
        // twice.
        server = null;
    }

    private sealed class FullDisk(string path) : FileStream(path, FileMode.Create)
    {
        /// <summary>
        /// The file itself can be created and opened; it is the writing of bytes that fails, as on
        /// a full disk.
        /// </summary>
        public override void Write(ReadOnlySpan<byte> buffer) => throw new IOException("No space left on device");
    }
}
