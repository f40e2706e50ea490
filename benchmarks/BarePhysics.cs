/*
 * Moves a set of units and bullets along scripted paths through a physics world and counts the
 * contacts that touch. The constructor builds the whole world once: two large sensors and a closed
 * outline on static bodies, then a dynamic body per mover. After that, each call of Step places
 * the movers, lets the solver find contacts and adds the touching ones to a running total.
 */
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;

namespace Benchmarks;

/// <summary>The bodies and shapes of <see cref="PhysicsLoad"/>, driven by nothing but the physics library.</summary>
public sealed class BarePhysics
{
    private const Category Room = Category.Cat1;
    private const Category Foe = Category.Cat2;
    private const Category Bullet = Category.Cat3;
    private const Category Edge = Category.Cat4;

    private readonly World world = new(Vector2.Zero);
    private readonly List<Body> movers = [];
    private int hits;

    public BarePhysics()
    {
        var room = world.CreateBody();
        // This sensor spans x from 0 to 36.5, because a rectangle is given by its size and its
        // centre at 18.25.
        Add(room.CreateRectangle(36.5f, 5400, 0, new Vector2(18.25f, 1342)), Room, Bullet, true);
        Add(room.CreateRectangle(73, 1, 0, new Vector2(18.25f, -8)), Room, Bullet, true);
        Vertices field = [new(1.25f, -3), new(35.25f, -3), new(35.25f, 3), new(1.25f, 3)];
        Add(world.CreateBody().CreateLoopShape(field), Edge, Foe, false);
        // Units come first in the list and bullets after them; Step relies on this order to tell
        // them apart by index.
        for (var i = 0; i < PhysicsLoad.UnitCount + PhysicsLoad.BulletCount; i++)
        {
            var body = world.CreateBody(default, 0, BodyType.Dynamic);
            (body.SleepingAllowed, body.FixedRotation) = (false, true);
            movers.Add(body);
            if (i < PhysicsLoad.UnitCount)
            {
                Add(body.CreateRectangle(1.2f, 2, 0, new Vector2(0, 1)), Foe, Bullet | Edge, true);
                Add(body.CreateRectangle(0.72f, 0.2f, 0, Vector2.Zero), Foe, Bullet | Edge, false);
                Add(body.CreateRectangle(1, 0.5f, 0, Vector2.Zero), Foe, Bullet | Edge, true);
            }
            else
            {
                Add(body.CreateRectangle(0.6f, 0.4f, 0, Vector2.Zero), Bullet, Foe | Room, true);
                Add(body.CreateRectangle(0.8f, 0.2f, 0, Vector2.Zero), Bullet, Foe | Room, true);
            }
        }
    }

    public void Step(int step)
    {
        // A bullet runs through its path three times as fast: at step 10 it asks for its place at
        // step 30.
        for (var i = 0; i < movers.Count; i++)
        {
            var place = PhysicsLoad.PlaceOf(i, i < PhysicsLoad.UnitCount ? step : step * 3);
            var at = new Vector2(place.X, place.Y);
            movers[i].SetTransformIgnoreContacts(ref at, 0);
        }

        world.Step(1 / 60f);
        // The contact list is a ring whose head holds no contact, so the walk starts behind it and
        // ends on return to it.
        for (var contact = world.ContactList.Next; contact != world.ContactList; contact = contact.Next)
            hits += contact.IsTouching ? 1 : 0;
    }

    private static void Add(Fixture fixture, Category own, Category touches, bool sensor) =>
        (fixture.CollisionCategories, fixture.CollidesWith, fixture.IsSensor) = (own, touches, sensor);
}
