/*
 * Fills a scene with a static room and field, units and bullets, then moves them on fixed ellipses
 * without stepping the physics itself. The constructor sets the static collision table and
 * `Physics.Space` before it makes a body, and keeps units and bullets in lists. `Move` then writes
 * their positions, which `PlaceOf` derives from number and step alone, so the same steps give the
 * same places in each run.
 */
using System.Numerics;
using Engine.Collision;
using Engine.Scenes;

namespace Benchmarks;

/// <summary>
/// The physics of a full battle: 60 units and 200 bullets with 600 colliders, all moved in every step, the boxes of
/// blades written anew twenty times a second.
/// </summary>
public sealed class PhysicsLoad
{
    public const int UnitCount = 60;
    public const int BulletCount = 200;

    private const int Room = 9;
    private const int Foe = 12;
    private const int HeroBullet = 13;
    private const int Edge = 17;

    private readonly List<(Body Body, PolygonCollider Blade)> units = [];
    private readonly List<Body> bullets = [];

    /// <param name="battle">The root of the battle.</param>
    public PhysicsLoad(SceneObject battle)
    {
        // Clears all pairs among layers 8 to 19, so the three pairs allowed below have to come
        // after it. Units therefore don't collide with each other, nor bullets with the edge.
        for (var layer = 8; layer < 20; layer++)
        {
            for (var other = 8; other < 20; other++)
                Physics.SetLayerCollision(layer, other, false);
        }

        Physics.SetLayerCollision(Foe, HeroBullet, true);
        Physics.SetLayerCollision(Foe, Edge, true);
        Physics.SetLayerCollision(Room, HeroBullet, true);
        Physics.Space = battle.Transform;

        var room = Make("room", battle, Room, BodyKind.Static);
        AddBox(room, 36.5f, 5400).Offset = new(18.25f, 1342);
        AddBox(room, 73, 1).Offset = new(18.25f, -8);
        var field = Make("field", battle, Edge, BodyKind.Static);
        // The first point comes again at the end to close the outline. Places from `PlaceOf` stay
        // inside: x from 2 to 34, y from -2.8 to 2.8.
        field.Add<EdgeCollider>().SetPoints(new(1.25f, -3), new(35.25f, -3), new(35.25f, 3), new(1.25f, 3), new(1.25f, -3));

        for (var i = 0; i < UnitCount; i++)
        {
            var unit = Make("unit", battle, Foe, BodyKind.Dynamic);
            AddBox(new SceneObject("body", unit) { Layer = Foe }, 1.2f, 2).Offset = new(0, 1);
            var feet = new SceneObject("landBody", unit) { Layer = Foe }.Add<CapsuleCollider>();
            (feet.Size, feet.Horizontal) = (new Vector2(0.72f, 0.2f), true);
            units.Add((unit.Get<Body>()!, AddBox(unit, 1, 0.5f)));
        }

        for (var i = 0; i < BulletCount; i++)
        {
            var bullet = Make("bullet", battle, HeroBullet, BodyKind.Dynamic);
            AddBox(bullet, 0.6f, 0.4f);
            AddBox(bullet, 0.8f, 0.2f);
            bullets.Add(bullet.Get<Body>()!);
        }
    }

    /// <summary>Where unit or bullet number i is at a step.</summary>
    public static Vector2 PlaceOf(int i, int step)
    {
        // Neighbouring numbers are 2.4 radians apart, on ellipses of 11 widths. Number 0 at step 0
        // is at (24, 0), while number 10 swings 16 to each side of x = 18.
        var (sin, cos) = MathF.SinCos(i * 2.4f + step * 0.01f);
        return new Vector2(18 + (6 + i % 11) * cos, 2.8f * sin);
    }

    /// <summary>Call it before each physics step.</summary>
    public void Move(int step)
    {
        for (var i = 0; i < units.Count; i++)
        {
            var (body, blade) = units[i];
            body.Transform.LocalPosition = new(PlaceOf(i, step), 0);
            // At steps 0, 3, 6 and 9 the blade is 1, 1.3, 1.6 and 1.2 wide. Since 3 isn't a
            // multiple of 7, each write in a row of steps changes the width.
            if (step % 3 == 0)
                blade.SetBox(1 + step % 7 * 0.1f, 0.5f);
        }

        // Bullets are numbered on after the units, so bullet 0 takes place 60. The tripled step
        // turns them by 0.03 radians at a time, three times as fast as units.
        for (var i = 0; i < bullets.Count; i++)
            bullets[i].Transform.LocalPosition = new(PlaceOf(i + UnitCount, step * 3), 0);
    }

    private static SceneObject Make(string name, SceneObject battle, int layer, BodyKind kind)
    {
        var made = new SceneObject(name, battle) { Layer = layer };
        made.Add<Body>().Kind = kind;
        made.Add<Hits>();
        return made;
    }

    private static PolygonCollider AddBox(SceneObject owner, float width, float height)
    {
        var box = owner.Add<PolygonCollider>();
        box.IsTrigger = true;
        box.SetBox(width, height);
        return box;
    }

    /// <summary>
    /// Gives contacts a listener with a little work to do. A lasting contact adds one at each stay
    /// call, so the count isn't the number of bodies that touch now.
    /// </summary>
    private sealed class Hits : Component, IContactListener, IContactStayListener
    {
        private int count;

        public void OnContactBegin(Contact contact) => count++;

        public void OnContactStay(Contact contact) => count++;

        public void OnContactEnd(Contact contact) => count--;
    }
}
