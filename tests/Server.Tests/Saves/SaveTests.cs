/*
 * Checks how the server keeps saved games: what it refuses, how it stamps and thins out versions,
 * and that accepted saves survive a kill. The tests speak to it through Player, without the game
 * itself, and load the game again to see what was really stored. Some also open games.db or
 * measure its log, since no answer of the server shows these. The kill test runs the server as a
 * process of its own, while the others use TestServer.
 */
using System.Diagnostics;
using System.Globalization;
using System.Security.Cryptography;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

public class SaveTests
{
    [Fact]
    public async Task Damaged_unknown_and_huge_tables_are_refused_whole()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        await player.Login(0);
        await player.Save("chapter", """{"stage":7}""");

        // 60 << 20 is 62,914,560 letters, which pack to less than 1 MiB. So the size of the
        // request cannot be the reason for the refusal, only the size after unpacking.
        var bomb = Player.Pack($"{{\"a\":\"{new string('a', 60 << 20)}\"}}");
        Assert.True(bomb.Length < 1 << 20);
        // In order: too large unpacked, a list instead of an object, JSON that breaks off, bytes
        // that are not packed at all, and two names that are refused although their content is
        // valid.
        foreach (var (table, packed) in new (string, byte[])[]
        {
            ("chapter", bomb), ("chapter", Player.Pack("[1]")), ("chapter", Player.Pack("{\"a\":")), ("chapter", [1, 2, 3]),
            ("svrOrder", Player.Pack("{}")), ("users", Player.Pack("{}")),
        })
            Assert.NotEqual(0, (await player.SavePacked(table, packed)).Baseinfo.Status);

        try
        {
            using var tooLarge = await player.Post("logic/api/v1/pack/update", new byte[17 << 20]);
            Assert.False(tooLarge.IsSuccessStatusCode);
        }
        catch (HttpRequestException)
        {
            // Or the server hangs up before it has everything.
        }

        // The table sent in four of the refused saves still has its earlier content, so none was
        // stored in part.
        Assert.Contains("\"stage\":7", await player.Load());
    }

    /// <summary>All of it is in memory when somebody loads it, and large tables may be small when packed.</summary>
    [Fact]
    public async Task A_save_that_would_get_far_too_large_is_refused_but_one_that_is_goes_on()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        await player.Login(0);
        // Two tables of 3.5 million letters fit, a third would make 10.5 million and gets -1. The
        // small one under the same name is accepted, so it is the total that counts and not the
        // table.
        var large = $$"""{"a":"{{new string('a', 3_500_000)}}"}""";
        Assert.Equal(0, await Save("chapter", large));
        Assert.Equal(0, await Save("player", large));
        Assert.Equal(-1, await Save("resource", large));
        Assert.Equal(0, await Save("resource", """{"count":7}"""));

        // Writes past the server to get a game over the limit, which no upload could produce.
        // Without pooling, the file is closed as soon as the block ends.
        await using (var database = new SqliteConnection($"Data Source={server.Folder}/games.db;Pooling=False"))
        {
            database.Open(); // it was saved before there was a limit
            await using var grow = new SqliteCommand(
                "UPDATE saves SET json = (SELECT json FROM saves WHERE name = 'player') WHERE name = 'resource'", database);
            Assert.Equal(1, grow.ExecuteNonQuery());
        }

        // large[1..] drops the opening brace, which gives {"b":8,"a":"aaa…"}. The table grows by
        // six characters in a game that is already too large, and must still be accepted.
        Assert.Equal(0, await Save("chapter", $$"""{"b":8,{{large[1..]}}"""));
        Assert.Contains("\"b\":8", await player.Load());

        async Task<int> Save(string table, string json) => (await player.Save(table, json)).Baseinfo.Status;
    }

    /// <summary>Else the game would take an upload from a machine whose clock is behind for lost data.</summary>
    [Fact]
    public async Task The_stamp_of_a_saved_game_rises_whatever_time_an_upload_has()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        await player.Login(0);
        await player.Save("chapter", """{"stage":7}""", 5000);
        // The upload brings 400, less than the stored 5000, so the server takes 5000 + 1.
        await player.Save("chapter", """{"stage":8}""", 400);

        Assert.Contains("\"packStamp\":5001", await player.Load());
    }

    /// <summary>It would drop what it doesn't know. The player has updated the game on one of his machines only.</summary>
    [Fact]
    public async Task An_older_game_does_not_get_what_a_newer_one_has_saved()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        // As text, 1.10.0 would sort before 1.9.0. The pair therefore passes only if versions are
        // compared number by number.
        player.Version = "1.10.0";
        await player.Login(0);
        await player.Save("chapter", """{"stage":7}""");

        player.Version = "1.9.0";
        // The older game gets -1 instead of the save. The load after it shows that the refusal has
        // not touched what is stored.
        Assert.Equal("-1", await player.Load());
        player.Version = "1.10.0";
        Assert.Contains("\"stage\":7", await player.Load());
    }

    [Fact]
    public async Task The_last_five_versions_of_a_table_stay_and_one_of_each_day_for_two_weeks()
    {
        var first = new DateTimeOffset(2026, 5, 1, 0, 0, 0, TimeSpan.Zero);
        var clock = new SetClock(first, TimeZoneInfo.Utc);
        await using var server = await TestServer.Start(clock);
        var player = server.NewPlayer();
        await player.Login(0);
        for (var day = 1; day <= 20; day++)
        {
            // Three saves on each of 20 days make 60 versions, enough for both rules to drop some.
            foreach (var hour in (int[])[9, 10, 11])
            {
                clock.Now = first.AddDays(day - 1).AddHours(hour);
                await player.Save("chapter", """{"stage":7}""");
            }
        }

        await using var database = new SqliteConnection($"Data Source={server.Folder}/games.db;Pooling=False");
        database.Open();
        // Names each version by day and hour, in the order in which they were saved. The clock
        // runs in UTC, so the hours are those set above.
        await using var versions = new SqliteCommand(
            "SELECT group_concat(strftime('%d-%H', saved, 'unixepoch'), ' ') FROM (SELECT saved FROM saves ORDER BY state)", database);
        // The last five saves are 19-10 to 20-11. From the days before, 06 to 18, only the latest
        // save of 11 o'clock remains, and days 01 to 05 are too old.
        Assert.Equal(
            "06-11 07-11 08-11 09-11 10-11 11-11 12-11 13-11 14-11 15-11 16-11 17-11 18-11 19-10 19-11 20-09 20-10 20-11", versions.ExecuteScalar());
    }

    [Fact]
    public async Task The_log_of_the_database_stays_small_however_much_is_saved()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        await player.Login(0);
        // Random bytes hardly shrink when packed. 60 saves of 300,000 bytes make some 18 MB, more
        // than twice the 8 MiB allowed below, so a log that is never reset would fail.
        for (var i = 0; i < 60; i++)
            await player.Save("chapter", $$"""{"a":"{{Convert.ToHexString(RandomNumberGenerator.GetBytes(300_000))}}"}""");

        // Measured while the server runs. The lower bound makes sure that the log is in use at
        // all.
        Assert.InRange(new FileInfo(Path.Join(server.Folder, "games.db-wal")).Length, 1, 8 << 20);
    }

    [Fact]
    public async Task Nothing_accepted_is_lost_when_the_server_is_killed()
    {
        using var scratch = new ThrowAwayFolder();
        // The same folder serves all rounds, so each new process has to recover what the killed
        // one left.
        var folder = scratch.Folder("server");
        // The environment can ask for more rounds than the usual 8.
        var rounds = int.Parse(Environment.GetEnvironmentVariable("SERVER_KILLS") ?? "8", CultureInfo.InvariantCulture);
        var chance = new Random(7);
        Player? player = null;
        var accepted = 0;
        for (var round = 0; round < rounds; round++)
        {
            // Port 0 lets the system choose a free port. The address is the second word of the
            // first line that the server prints, hence the player gets a new one in each round.
            using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(GameServer).Assembly.Location, "--port", "0", "--data", folder])
            {
                RedirectStandardOutput = true,
                Environment = { ["TMPDIR"] = scratch.Folder("temporary") }, // a killed process leaves its files
            })!;
            var address = (await process.StandardOutput.ReadLineAsync())!.Split(' ')[1].TrimEnd(';');
            player ??= new Player(address, "device-1");
            player.Address = address;
            if (player.Id == "")
                await player.Login(0);
            else
                Assert.InRange(
                    await Saved(player), accepted, accepted + 1); // the last one may have been saved without the answer getting out

            // Counts on from what the server really holds, which may be one more than was
            // answered.
            accepted = await Saved(player);
            Task? end = null;
            try
            {
                while (true)
                {
                    // The long filler makes a save that was written only in part show up in Saved.
                    var answer = await player.Save("chapter", $$"""{"stage":{{accepted + 1}},"more":"{{new string('x', 50_000)}}"}""", accepted);
                    Assert.Equal(0, answer.Baseinfo.Status);
                    accepted++;
                    // The kill is planned once, after the first accepted save of the round, and
                    // comes 5 to 199 ms later, in the midst of further saves.
                    end ??= Task.Delay(chance.Next(5, 200)).ContinueWith(_ => process.Kill());
                }
            }
            catch (HttpRequestException)
            {
                // The server is gone.
            }

            // The process must be gone before the next round opens the same folder.
            await end!;
            await process.WaitForExitAsync();
        }

        Assert.True(accepted > 0);

        // Reads the stage back as the number of saves; -99 means that the player has no saved game
        // yet and counts as 0. The 8 is the length of "stage": with its quotes and colon, so the
        // number runs from there to the comma.
        static async Task<int> Saved(Player player)
        {
            var game = await player.Load();
            if (game == "-99")
                return 0;

            var at = game.IndexOf("\"stage\":", StringComparison.Ordinal) + 8;
            Assert.EndsWith(new string('x', 50_000) + "\"}}", game);
            return int.Parse(game[at..game.IndexOf(',', at)], CultureInfo.InvariantCulture);
        }
    }

    [Fact]
    public async Task Random_bodies_on_all_paths_do_no_harm()
    {
        await using var server = await TestServer.Start();
        var player = server.NewPlayer();
        await player.Login(0);
        await player.Save("chapter", """{"stage":7}""");
        // Besides real calls the list holds a path that does not exist and one that points out of
        // cdn at the database.
        var paths = new[]
        {
            "logic/api/v1/account/login", "logic/api/v1/account/bind", "logic/api/v1/account/query", "logic/api/v1/account/block", "logic/api/v1/user/set",
            "logic/api/v1/trial/set", "cloud/api/v1/sysconfig/get", "cloud/api/v1/notice/notice", "logic/api/v1/all/get", "logic/api/v1/all/interactSet",
            "logic/api/v1/open/get", "logic/api/v1/rank/set", "logic/api/v1/friend/get", "logic/api/v1/redeem/use", "logic/api/v1/nothing/here", "cdn/../games.db",
        };
        var tries = int.Parse(Environment.GetEnvironmentVariable("SERVER_BODIES") ?? "5000", CultureInfo.InvariantCulture);
        await Parallel.ForAsync(0, tries, new ParallelOptions { MaxDegreeOfParallelism = 16 }, async (i, _) =>
        {
            // The number of the try is the seed, so a failing body can be made again, and no
            // generator is shared between the 16 parallel tasks. Bodies have 0 to 199 bytes.
            var chance = new Random(i);
            var body = new byte[chance.Next(200)];
            chance.NextBytes(body);
            using var answer = await player.Post(paths[i % paths.Length], body);
            // Refusing a body is fine, but an error of the server such as 500 is not.
            Assert.True((int)answer.StatusCode is 200 or 400 or 404, $"{paths[i % paths.Length]}: {answer.StatusCode}");
        });
        Assert.Contains("\"stage\":7", await player.Load());
    }
}
