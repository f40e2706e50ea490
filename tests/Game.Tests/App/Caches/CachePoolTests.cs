/*
 * Checks how a cache pool shares its objects, counts their users and unloads the unused ones in
 * passes some 30 seconds apart. Take and Give ask for a thing and let go of it by name, and Play
 * lets time pass so that the passes come round. Things is the pool under test and Thing an object
 * that is loaded at once and counts its unloads, so a test can see which objects were freed and
 * how often. The shelf is registered in the static CachePoolManager, through which the last test
 * looks it up.
 */
namespace Game.Tests.App;

/// <summary>Cached assets with users that come and go; an unused one is kept for a while.</summary>
public sealed class CachePoolTests : GameTest
{
    private readonly SpawnCachePool shelf;
    /// <summary>
    /// Unused things are unloaded by the passes only with this switch on.
    /// </summary>
    private readonly Things things = new() { cullDespawned = true };

    public CachePoolTests()
    {
        WithoutContent();
        shelf = CachePoolManager.Pools.Create("Shelf");
        shelf.CreateCachePool(things);
    }

    [Fact]
    public void A_thing_is_shared_and_stays_until_the_pass_after_its_last_user()
    {
        var lamp = Take("lamp");
        Assert.Same(lamp, Take("lamp"));
        Give("lamp");
        Play(70, framesPerSecond: 10);
        // Two users took the lamp and one gave it back, so it outlives more than two passes' worth
        // of time.
        Assert.True(shelf.IsSpawned(lamp));

        Give("lamp");
        Give("lamp"); // one too many changes nothing
        Play(29, framesPerSecond: 10);
        Assert.Same(lamp, Take("lamp"));
        // A count of 1 shows that the surplus Give did not push it below zero.
        Assert.Equal((1, 0), (lamp.RetainCount, lamp.Unloads));

        Give("lamp");
        Time.Scale = 0; // a paused battle frees memory too
        // The wait began when the lamp first fell unused, 29 seconds ago, and taking it again did
        // not restart it. So the pass comes within these two seconds, although the last user has
        // only just left.
        Play(2, framesPerSecond: 10);
        Assert.Equal((1, 0), (lamp.Unloads, things.totalCount));
        Assert.NotSame(lamp, Take("lamp"));
    }

    [Fact]
    public void A_pass_takes_the_oldest_and_no_more_than_it_may()
    {
        (things.cullMaxPerPass, things.cullAbove) = (2, 1);
        // ToArray takes the four things once. Without it, each later look at the list would take
        // them again.
        var all = "abcd".Select(name => Take($"{name}")).ToArray();
        shelf.DespawnAll();
        Play(31, framesPerSecond: 10);
        // One pass may unload two, and it starts with those that were taken first.
        Assert.Equal([1, 1, 0, 0], all.Select(thing => thing.Unloads));
        Play(90, framesPerSecond: 10);
        // Later passes stop at the one thing that cullAbove keeps, and then culling switches
        // itself off.
        Assert.Equal([1, 1, 1, 0], all.Select(thing => thing.Unloads));
        Assert.False(things.cullingActive);
    }

    [Fact]
    public void Cleaning_spares_what_is_used_and_culling_goes_on_afterwards()
    {
        var (used, unused) = (Take("used"), Take("unused"));
        Give("unused");
        shelf.CleanDespawn();
        Assert.Equal((0, 1), (used.Unloads, unused.Unloads));

        // The thing is given back only after 5 seconds and the pass comes 30 later. So it is still
        // there after 34 seconds and gone after 36, which also shows that cleaning has not ended
        // the culling for good.
        shelf.Despawn(used, 5);
        Play(34, framesPerSecond: 10);
        Assert.Equal(0, used.Unloads);
        Play(2, framesPerSecond: 10);
        Assert.Equal(1, used.Unloads);
    }

    [Fact]
    public void Who_is_called_back_may_ask_again_or_let_go_right_there()
    {
        var calls = 0;
        // The callback runs inside Spawn, before lamp is assigned, and asks for the same name
        // again. That must give a second user of one object, not a second object.
        var lamp = Take("lamp", _ => Take("lamp", _ => calls++));
        Assert.Equal((1, 2, 1), (calls, lamp.RetainCount, things.totalCount));

        // Given back within its own callback, the rope must end up among the unused. The lamp
        // still has its users and is not listed.
        var rope = Take("rope", _ => Give("rope"));
        Assert.Equal([rope], things.despawned);
    }

    /// <summary>
    /// Either all seven are made when the pool is created, or none at first and the rest as frames
    /// go by. In both cases they wait as unused things.
    /// </summary>
    [Theory]
    [InlineData(false, 7)]
    [InlineData(true, 0)]
    public void Objects_are_made_ahead(bool overTime, int atOnce)
    {
        var ahead = new Things("ahead") { preloadAmount = 7, preloadTime = overTime, preloadFrames = 3 };
        shelf.CreateCachePool(ahead);
        Assert.Equal(atOnce, ahead.totalCount);
        Play(12, framesPerSecond: 10);
        Assert.Equal(7, ahead.despawned.Count);
    }

    [Fact]
    public void A_second_pool_of_a_name_does_not_take_the_place_of_the_first()
    {
        var lamp = Take("lamp");
        // Both the creation and the end of the second pool must leave the entry of the first one
        // alone.
        CachePoolManager.Pools.Create("Shelf").Owner.DestroyNow();
        Assert.Same(shelf, CachePoolManager.Pools["Shelf"]);
        Assert.Equal(2, TakeErrors().Count);
        // The message for an unknown name lists what the pools hold, with the number of users.
        Assert.Contains("spawned cacheObject name: lamp, retainCount: 1", Assert.Throws<KeyNotFoundException>(() => CachePoolManager.Pools["x"]).Message);

        shelf.Owner.DestroyNow();
        // The end of a pool unloads even what is still in use, and its name is free again.
        Assert.Equal((1, false), (lamp.Unloads, CachePoolManager.Pools.ContainsKey("Shelf")));
    }

    private Thing Take(string name, LoaderCallback? callback = null) =>
        (Thing)shelf.Spawn("things", new TextureCacheParam(name, null, callback))!;

    /// <summary>
    /// A new key with the same name finds the thing, so keys are compared by their content.
    /// </summary>
    private void Give(string name) => shelf.Despawn(new TextureCacheParam(name));

    private sealed class Things(string name = "things") : CachePool<Thing>(name);

    private sealed class Thing : CacheObject<TextureCacheParam>
    {
        public int Unloads { get; private set; }

        public override void Unload() => Unloads++;

        /// <summary>
        /// Loaded at once, so callbacks are called within Spawn and no test has to wait for them.
        /// </summary>
        protected override void Fetch() => Loaded = true;
    }
}
