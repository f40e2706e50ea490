/*
 * Checks which physics layers collide once battle rules are set, how scene objects are built by
 * component name or taken from a recycler, and whether coroutines outlive a scene change. The
 * tests call static helpers and then read back engine state such as layer contacts, owner names
 * and logged errors. Frames pass only when a test calls GameLoop.Frame, so routine steps can be
 * counted exactly.
 */
using Engine.Collision;

namespace Game.Tests.Core;

public sealed class SceneObjectTests : GameTest
{
    [Fact]
    public void In_battle_only_opponents_and_walls_touch()
    {
        UnitIgnoreLayer.IgnoreLayer();

        // Scans layers 8 to 19. The inner range starts at the outer value and holds 20 - one
        // numbers, so a pair appears once, and a layer is also paired with itself.
        var touching =
            from one in Enumerable.Range(8, 12)
            from other in Enumerable.Range(one, 20 - one)
            where Physics.LayersTouch(one, other)
            select $"{(UnitLayer)one}-{(UnitLayer)other}";
        Assert.Equal(
            "Room-HeroBullet Room-FoeBullet Room-NpcBullet Room-FoeGroundBullet Room-Bullet "
            + "Hero-FoeBullet Hero-Edge Hero-Bullet Npc-FoeBullet Npc-Edge Npc-Bullet "
            + "Foe-HeroBullet Foe-NpcBullet Foe-Edge Foe-Bullet Edge-FoeGroundBullet",
            string.Join(' ', touching));
        // Layer 0 lies outside the scanned range and has to go on touching Hero.
        Assert.True(Physics.LayersTouch(0, (int)UnitLayer.Hero));
    }

    [Fact]
    public void Things_are_made_with_their_component()
    {
        var sprite = GameObjectCreate.create<SpriteRenderer>("shadow");

        Assert.Equal("shadow", sprite.Owner.Name);
        Assert.Same(sprite, GameObjectCreate.getComponent<SpriteRenderer>(sprite.Owner));
        Assert.Throws<ArgumentException>(() => GameObjectCreate.create("NoSuchComponent"));
    }

    [Fact]
    public void Things_come_from_the_recycler_under_a_new_name()
    {
        Assert.Null(GameObjectCreate.createByPrefab<SpriteRenderer>("node"));

        var recycler = new SceneObject().Add<Recycler>();
        recycler.AddBin("node", go => go.Add<SpriteRenderer>());

        Assert.Equal("Hero", GameObjectCreate.createByPrefab<SpriteRenderer>("node", "Hero")!.Owner.Name);
        Assert.Null(GameObjectCreate.createByPrefab<MeshRenderer>("node"));
        Assert.Null(GameObjectCreate.createByPrefab<SpriteRenderer>("unknown"));
        // Three lookups above return null, but only two of them may log an error.
        Assert.Equal(2, TakeErrors().Count);
    }

    [Fact]
    public void Routines_go_on_when_the_scene_changes()
    {
        var steps = 0;
        CoroutineUtils.Instance.StartRoutine(Count());
        SceneLoader.Register(0, "Next", () => { });
        SceneLoader.Load("Next");
        GameLoop.Frame(Time.FixedStep);
        GameLoop.Frame(Time.FixedStep);

        // One step on starting plus one for each of the two frames makes 3, so loading a scene in
        // between neither stops nor restarts the routine.
        Assert.Equal(3, steps);
        Assert.Equal("[FileUtils]", CoroutineUtils.Instance.Owner.Name);

        System.Collections.IEnumerator Count()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }
    }
}
