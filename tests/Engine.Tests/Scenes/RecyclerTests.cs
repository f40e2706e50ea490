/*
 * Checks the pool of reusable objects: what Spawn resets, what it keeps, and how the pool copes
 * with objects that were destroyed or altered outside it. The constructor puts one Recycler on an
 * object of its own; each test adds bins with a factory and a prepared count, then spawns and
 * despawns.
 */
using System.Numerics;
using Engine.Collision;
using Engine.Scenes;

namespace Engine.Tests.Scenes;

public sealed class RecyclerTests : EngineTest
{
    private readonly List<string> log = [];
    private readonly Recycler recycler;

    public RecyclerTests() => recycler = Object("recycler").Add<Recycler>();

    [Fact]
    public void Objects_come_back_as_they_were_left_but_upright_and_in_place()
    {
        recycler.AddBin("Node", made => made.Add<Probe>().Log = log, prepared: 1);
        // A second bin of the same name is ignored, so this factory is never run.
        recycler.AddBin("Node", _ => throw new InvalidOperationException("the bin exists"));
        Assert.Empty(log); // made, but never switched on

        var hero = recycler.Spawn("Node", new(3, 4))!;
        Assert.Equal(["Node enabled"], log);
        hero.Name = "Hero";
        hero.Layer = 10;
        hero.Transform.SetParent(Object("layer", 5, 5).Transform);
        hero.Transform.LocalRotation = 45;
        recycler.Despawn(hero);
        // The second call must do nothing; if the object were stored twice, next and other would
        // be the same.
        recycler.Despawn(hero);
        // The waiting object has left "layer" and hangs two levels below another one. Moving that
        // by 100 must not shift the next spawn from (1, 2).
        hero.Parent!.Parent!.Transform.LocalPosition = new(100, 0, 0);

        var next = recycler.Spawn("Node", new(1, 2))!;
        var other = recycler.Spawn("Node")!;

        Assert.Same(hero, next);
        Assert.NotSame(hero, other);
        Assert.Equal(("Hero", 10, new Vector2(1, 2), 0f, null), (next.Name, next.Layer, next.Transform.Position, next.Transform.Rotation, next.Parent));
        Assert.Equal(["Node enabled", "Hero disabled", "Hero enabled", "Node enabled"], log);
    }

    [Fact]
    public void What_others_destroy_is_forgotten()
    {
        recycler.AddBin("Node", _ => { }, prepared: 2);
        var layer = Object("layer");
        var returned = recycler.Spawn("Node")!;
        var lost = recycler.Spawn("Node")!;
        returned.Transform.SetParent(layer.Transform);
        lost.Transform.SetParent(layer.Transform);
        recycler.Despawn(returned);

        // "returned" left the layer when it was despawned and survives; "lost" goes down with it,
        // so the second spawn below needs a new object.
        layer.DestroyNow();
        recycler.Despawn(lost);

        Assert.Same(returned, recycler.Spawn("Node"));
        Assert.True(recycler.Spawn("Node").IsAlive());
    }

    [Fact]
    public void A_unit_may_have_lost_its_body()
    {
        recycler.AddBin("Unit", made => made.Add<CircleCollider>().Radius = 1, prepared: 1);
        var unit = recycler.Spawn("Unit")!;
        // At 60 units a second the unit moves in the first frame; after reuse without its body it
        // must stay at the origin.
        unit.Add<Body>().Velocity = new(60, 0);
        Frames(1);
        unit.Remove(unit.Get<Body>()!);
        recycler.Despawn(unit);

        unit = recycler.Spawn("Unit")!;
        Frames(2);
        Assert.Equal(Vector2.Zero, unit.Transform.Position);
    }

    [Fact]
    public void Surplus_goes_a_few_at_a_time()
    {
        recycler.AddBin("Node", _ => { }, prepared: 3);
        var spawned = Enumerable.Range(0, 20).Select(_ => recycler.Spawn("Node")!).ToList();
        spawned.ForEach(recycler.Despawn);

        Frames(11 * 60);
        // After eleven seconds some of the surplus is gone, but at most half; a minute later only
        // the three prepared remain.
        Assert.InRange(spawned.Count(one => one.IsAlive()), 10, 19);
        Frames(60 * 60);
        Assert.Equal(3, spawned.Count(one => one.IsAlive()));
    }

    [Fact]
    public void It_ends_with_its_object()
    {
        // The unknown name and the object from no bin log one error between them; the stray object
        // is destroyed instead of kept.
        ExpectedErrors = 1;
        Assert.True(Recycler.Exists);
        Assert.Null(recycler.Spawn("Unknown"));
        var plain = Object("plain");
        recycler.Despawn(plain);
        Frames(1);
        Assert.False(plain.IsAlive());

        recycler.Owner.DestroyNow();
        Assert.False(Recycler.Exists);
    }
}
