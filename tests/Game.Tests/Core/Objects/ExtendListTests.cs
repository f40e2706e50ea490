/*
 * Checks a list and a dictionary that keep an array of their contents next to them. Readers walk
 * over that array while the collection changes, and it is rebuilt after a change or, with
 * autoUpdate off, when update is called.
 */
namespace Game.Tests.Core;

public class ExtendListTests
{
    [Fact]
    public void A_walk_over_the_array_survives_changes()
    {
        var foes = new ExtendList<int>();
        // An empty list hands out one shared array and allocates none.
        Assert.Same(ExtendList<int>.staticArray, foes.Array);
        foes.AddRange([1, 2, 3]);
        // The loop reads Array once and keeps that array, so changes must lead to a new one and
        // not touch the old.
        foreach (var foe in foes.Array)
        {
            foes.Remove(foe);
            foes.Add(foe * 10);
        }

        Assert.Equal([10, 20, 30], foes.Array);
        Assert.Equal(3, foes.Count);
        Assert.Same(foes.Array, foes.ToArray);
        foes[1] = 5;
        Assert.Equal([10, 5, 30], foes.Array);
    }

    [Fact]
    public void Without_automatic_updates_the_array_stays_for_the_frame()
    {
        var skills = new ExtendList<string> { "dash" };
        skills.autoUpdate = false;
        skills.update(0);
        skills.Add("roar");
        Assert.Equal(["dash"], skills.Array);
        skills.update(0);
        Assert.Equal(["dash", "roar"], skills.Array);

        skills.Recycle();
        Assert.Empty(skills.Array);
        // Recycling also restores the setting, so the next user gets a list that updates by
        // itself.
        Assert.True(skills.autoUpdate);
        Assert.Equal(0, skills.Count);
    }

    [Fact]
    public void Dictionaries_keep_an_array_of_their_values()
    {
        var waves = new ExtendDictionary<int, string> { { 1, "a" }, { 2, "b" }, { 3, "c" } };
        waves.Remove(2);
        Assert.Equal(["a", "c"], waves.ToValues);
        // As long as nothing changes, the same array is returned.
        Assert.Same(waves.ToValues, waves.ToValues);
        waves[4] = "d";
        Assert.Equal((3, 3), (waves.Count, waves.ToValues.Length));
        Assert.Equal("none", waves.objectValue(9, "none"));
    }
}
