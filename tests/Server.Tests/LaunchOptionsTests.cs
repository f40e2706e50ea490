/*
 * Parses command lines that combine a script with the user's usual folders, and expects a
 * FormatException for each of them.
 */
using Desktop;

namespace Server.Tests;

/// <summary>What the command line refuses.</summary>
public sealed class LaunchOptionsTests : GameTest
{
    [Fact]
    public void A_script_never_plays_in_the_players_own_saved_game()
    {
        const string Home = "XDG_DATA_HOME";
        var before = Environment.GetEnvironmentVariable(Home);
        AtEnd(() => Environment.SetEnvironmentVariable(Home, before));
        // Must come before the usual folders are read, so that they lie in the test's folder.
        Environment.SetEnvironmentVariable(Home, Folder);
        var (profile, server) = (UsualFolders.OfUser.Profile(), UsualFolders.OfUser.Server());

        // Either folder alone is enough for a refusal, and a slash at the end makes no difference.
        string[][] refused = [["--profile", profile], ["--profile", $"{profile}/"], ["--data", server], ["--profile", "/tmp/b", "--data", server]];
        Assert.All(refused, static folders => Assert.Throws<FormatException>(() => Captured([.. folders, "--script", "fight.txt"])));
        string[][] allowed = [[], ["--profile", "/tmp/b"], ["--profile", "/tmp/b", "--data", "/tmp/c"], ["--player", "late"]];
        Assert.All(allowed, static folders => Captured([.. folders, "--script", "fight.txt"]));
        // Without a script, his own profile is allowed.
        Captured(["--profile", profile]);
    }

    private static LaunchOptions Captured(string[] words) => LaunchOptions.Parse(["--capture", "/tmp/a", .. words]);
}
