/*
 * Checks where the profile and the server data live, and how a failure to open a store is
 * classified. Each test lays out files below the temporary Folder of the base class and then asks
 * UsualFolders or KeyValueStore about them.
 */
namespace Game.Tests.Core;

public sealed class UsualFoldersTests : GameTest
{
    [Fact]
    public void The_folders_of_earlier_versions_are_taken_over_once()
    {
        Write("Desktop/player.store", "old");
        Write("game/server/games.db", "old");
        var folders = new UsualFolders(Folder);
        Assert.Equal(Path.Join(Folder, "Tallowmere", "player"), folders.Profile());
        Assert.Equal("old", File.ReadAllText(Path.Join(folders.Server(), "games.db")));

        // The new folder exists by now, so a file that reappears in the old place must not
        // overwrite it.
        Write("Desktop/player.store", "a later run of the earlier version");
        Assert.Equal("old", File.ReadAllText(Path.Join(folders.Profile(), "player.store")));
    }

    [Fact]
    public void Another_programs_folder_of_that_name_is_left_alone()
    {
        // Without player.store the Desktop folder is not taken for an old profile. Asking for the
        // path does not create the folder either.
        Write("Desktop/notes.txt", "");
        Assert.False(Directory.Exists(new UsualFolders(Folder).Profile()));
    }

    [Fact]
    public void A_store_that_is_open_is_told_from_one_that_cannot_be_written()
    {
        var path = Path.Join(Folder, "other.store");
        // The store stays open until the test ends, which is what makes the second opening of the
        // same path fail as in use.
        using var first = KeyValueStore.Open(path);
        Assert.Equal(DiskTrouble.InUse, DiskTroubles.Of(Record.Exception(() => KeyValueStore.Open(path))));
        var folder = Path.Join(Folder, "store");
        Assert.Equal(DiskTrouble.ReadOnly, DiskTroubles.Of(Record.Exception(() => KeyValueStore.Open(folder))));
    }

    private void Write(string name, string text)
    {
        // File.WriteAllText does not create missing folders, so the parent has to be made first.
        PathTool.CreateFileDirectory(Path.Join(Folder, name));
        File.WriteAllText(Path.Join(Folder, name), text);
    }
}
