/*
 * Tests which contact events are told, to whom and in what order. Unit makes a box one unit wide
 * with a Listener, and all listeners write into the one list "told", in the form "foe+bullet": who
 * hears it, then + for begin, = for stay or - for end, then the other side. A test runs frames and
 * takes the lines with Told, which also empties the list, so each check sees only what came since
 * the last one. Layers 8 to 19 ignore each other except where SetLayers or a test allows a pair.
 */
using Engine.Collision;
using Engine.Scenes;

namespace Engine.Tests.Collision;

public sealed class ContactTests : EngineTest
{
    private const int Hidden = 8;
    private const int Foe = 12;
    private const int HeroBullet = 13;

    private readonly List<string> told = [];

    public ContactTests() => SetLayers();

    [Fact]
    public void Triggers_tell_begin_once_then_stay_then_end_once()
    {
        Unit("foe", Foe);
        var bullet = Unit("bullet", HeroBullet);

        Frames(1);
        Assert.Equal(["foe+bullet", "bullet+foe"], Told());

        Frames(3);
        // Three frames give three pairs of stay lines; the frame of the begin had none.
        Assert.Equal(["foe=bullet", "bullet=foe", "foe=bullet", "bullet=foe", "foe=bullet", "bullet=foe"], Told());

        bullet.Transform.LocalPosition = new(5, 0, 0);
        // The second frame shows that the end isn't told again.
        Frames(2);
        Assert.Equal(["foe-bullet", "bullet-foe"], Told());
    }

    [Fact]
    public void A_resting_bullet_strikes_when_its_layer_changes()
    {
        Unit("foe", Foe);
        var bullet = Unit("bullet", Hidden);
        Frames(3);
        Assert.Empty(Told());

        // Nothing moves here, so the change of layer alone must make the physics look at the pair
        // again.
        bullet.Layer = HeroBullet;
        Frames(1);
        Assert.Equal(["foe+bullet", "bullet+foe"], Told());

        bullet.Layer = Hidden;
        Frames(1);
        Assert.Equal(["foe-bullet", "bullet-foe"], Told());
    }

    [Fact]
    public void Reshaping_turning_and_mirroring_keep_a_contact()
    {
        Unit("foe", Foe);
        var blade = Unit("blade", HeroBullet);
        var box = blade.Get<PolygonCollider>()!;
        Frames(1);
        // Throws away the begin lines, so that only lines with "=" may follow.
        Told();

        for (var i = 1; i <= 10; i++)
        {
            // Both boxes keep the same centre and so overlap throughout; a shape that was removed
            // and added again would show as an end and a begin.
            box.SetBox(1 + i * 0.1f, i % 3 == 0 ? 0.5f : 1);
            blade.Transform.LocalRotation = i * 20;
            blade.Transform.LocalScale = new(i % 2 == 0 ? 1 : -1, 1, 0);
            Frames(1);
        }

        Assert.All(Told(), line => Assert.Contains('=', line));
    }

    [Fact]
    public void A_change_of_the_trigger_mark_is_no_event()
    {
        Unit("foe", Foe);
        var bullet = Unit("bullet", HeroBullet).Get<Collider>()!;
        Frames(1);
        Told();

        bullet.IsTrigger = false;
        Frames(1);
        bullet.IsTrigger = true;
        Frames(1);

        Assert.All(Told(), line => Assert.Contains('=', line));
    }

    /// <summary>
    /// The expected lines differ in who still hears and what is known of the other. A destroyed
    /// collider or object is "nobody" and hears nothing itself, a deactivated object still has its
    /// name but doesn't hear, and with only the collider switched off both sides are told.
    /// </summary>
    [Theory]
    [InlineData("disable collider", "foe-bullet", "bullet-foe")]
    [InlineData("destroy collider", "foe-nobody")]
    [InlineData("destroy object", "foe-nobody")]
    [InlineData("deactivate object", "foe-bullet")]
    [InlineData("no area", "foe-bullet", "bullet-foe")]
    [InlineData("scale to nothing", "foe-bullet", "bullet-foe")]
    [InlineData("off and on", "foe-bullet", "bullet-foe", "foe+bullet", "bullet+foe")]
    public void Who_stays_hears_that_the_other_is_gone(string how, params string[] expected)
    {
        Unit("foe", Foe);
        var bullet = Unit("bullet", HeroBullet);
        var collider = bullet.Get<PolygonCollider>()!;
        Frames(1);
        Told();

        switch (how)
        {
            case "disable collider": collider.Enabled = false; break;
            case "destroy collider": bullet.Remove(collider); break;
            case "destroy object": bullet.DestroyNow(); break;
            case "deactivate object": bullet.SetActive(false); break;
            case "no area": collider.SetBox(0, 0); break;
            case "scale to nothing": bullet.Transform.LocalScale = default; break;
            // The assignments run from left to right, so the collider goes off and on within one
            // frame. The contact still ends and begins anew.
            case "off and on": (collider.Enabled, collider.Enabled) = (false, true); break;
        }

        Frames(1);
        Assert.Equal(expected, Told());
        Frames(2);
        // Only "off and on" still has a contact here; for the others the list is empty, which
        // Assert.All accepts.
        Assert.All(Told(), line => Assert.Contains('=', line));
    }

    [Fact]
    public void Listeners_may_destroy_everybody_and_make_new_units()
    {
        var foe = Unit("foe", Foe);
        var bullet = Unit("bullet", HeroBullet);
        var late = Unit("late", HeroBullet);
        // Runs in the middle of telling the events. The bullet must not hear of its contact any
        // more, nor may foe and late be told of theirs, and the two new units wait for the next
        // frame.
        foe.Get<Listener>()!.OnBegin = _ =>
        {
            foe.DestroyNow();
            bullet.DestroyNow();
            Unit("heir", Foe);
            Unit("shot", HeroBullet);
        };

        Frames(1);
        Assert.Equal(["foe+bullet"], Told());

        Frames(1);
        // The older pair comes first, and within a pair the older unit hears first: late was made
        // before heir, and heir before shot.
        Assert.Equal(["late+heir", "heir+late", "heir+shot", "shot+heir"], Told());
        Assert.False(late.Destroyed);
    }

    [Fact]
    public void Contacts_come_by_age_whatever_the_places()
    {
        Unit("first", Foe, 0.3f);
        Unit("second", Foe, -0.3f);
        Unit("bullet", HeroBullet);
        Unit("third", Foe);

        Frames(1);

        // Foes don't touch each other, so there are three pairs, ordered by when their units were
        // made. The bullet is older than "third" and so speaks first in the last pair.
        Assert.Equal(["first+bullet", "bullet+first", "second+bullet", "bullet+second", "bullet+third", "third+bullet"], Told());
    }

    [Fact]
    public void A_shaking_battle_neither_parts_nor_joins()
    {
        var root = Object("battle");
        // Makes the physics work relative to the root, so that its shaking is no motion between
        // the units.
        Physics.Space = root.Transform;
        Unit("foe", Foe, 0, root);
        Unit("bullet", HeroBullet, 1.0199f, root); // just touching
        // The boxes reach 0.5 each, so the gap is 0.03 here and 0.0199 above: the first is too
        // wide for a contact, the second just narrow enough. Rounding errors from the shaking
        // could easily tip the second.
        Unit("miss", HeroBullet, -1.03f, root);
        Frames(1);
        Assert.Equal(["foe+bullet", "bullet+foe"], Told());

        for (var i = 0; i < 60; i++)
        {
            root.Transform.LocalPosition = new(0.35f * MathF.Sin(i), 0.35f * MathF.Cos(i * 1.7f), 0);
            Frames(1);
        }

        Assert.All(Told(), line => Assert.Contains('=', line));
    }

    [Fact]
    public void The_solid_side_of_a_collision_gets_points()
    {
        Physics.SetLayerCollision(Foe, Hidden, true);
        var wall = Object("wall");
        wall.Layer = Hidden;
        wall.Add<EdgeCollider>().SetPoints(new(-5, 0), new(5, 0));
        var foe = Unit("foe", Foe, 2);
        // Both sides must be solid, as triggers only report that they overlap.
        foe.Get<Collider>()!.IsTrigger = false;
        // Half the box's height above the wall, so its lower corners at x 1.5 and 2.5 are the two
        // points and their middle is (2, 0).
        foe.Transform.LocalPosition = new(2, 0.5f, 0);
        Contact? contact = null;
        foe.Get<Listener>()!.OnBegin = begun => contact = begun;

        Frames(1);

        Assert.Equal((2, false), (contact!.Value.PointCount, contact.Value.IsTrigger));
        Assert.Equal(2, contact.Value.Center.X, 0.01f);
        Assert.Equal(0, contact.Value.Center.Y, 0.02f);
    }

    [Fact]
    public void The_same_battle_has_the_same_hits()
    {
        var first = Battle();
        GameLoop.Reset();

        Assert.Equal(first, Battle());
        // Two empty lists would be equal as well, so the battle must have had a fair number of
        // events.
        Assert.InRange(first.Count, 500, 50_000);

        List<string> Battle()
        {
            // Sets the layers afresh, so that both runs begin with the same table.
            SetLayers();
            Physics.SetLayerCollision(Foe, Foe, true);
            // The seed fixes places, speeds and who is destroyed, so any difference between the
            // runs comes from the engine, such as an order left to chance.
            var random = new Random(7);
            var units = new List<SceneObject>();
            for (var step = 0; step < 300; step++)
            {
                var unit = Unit($"{step}", step % 2 == 0 ? Foe : HeroBullet, random.NextSingle() * 12);
                unit.Get<Body>()!.Velocity = new(random.NextSingle() * 20 - 10, random.NextSingle() - 0.5f);
                unit.Get<Collider>()!.IsTrigger = step % 3 != 0; // some are solid and push each other
                units.Add(unit);
                // Keeps at most 30 units, so destroying goes on while others are in contact.
                if (units.Count > 30)
                {
                    var gone = random.Next(units.Count);
                    units[gone].DestroyNow();
                    units.RemoveAt(gone);
                }

                Frames(1);
            }

            return Told();
        }
    }

    private static void SetLayers()
    {
        // Clears the pairs in both directions before the one allowed pair is set; the other way
        // round it would be wiped out again.
        for (var layer = 8; layer < 20; layer++)
        {
            for (var other = 8; other < 20; other++)
                Physics.SetLayerCollision(layer, other, false);
        }

        Physics.SetLayerCollision(Foe, HeroBullet, true);
    }

    private SceneObject Unit(string name, int layer, float x = 0, SceneObject? parent = null)
    {
        var unit = Object(name, x, 0, parent);
        unit.Layer = layer;
        unit.Add<Body>();
        var box = unit.Add<PolygonCollider>();
        box.IsTrigger = true;
        box.SetBox(1, 1);
        // Every listener gets the same list, which is what makes the order between units visible.
        unit.Add<Listener>().Told = told;
        return unit;
    }

    private List<string> Told()
    {
        // The copy is needed because the shared list is cleared at once and goes on being filled.
        var lines = told.ToList();
        told.Clear();
        return lines;
    }

    private sealed class Listener : Component, IContactListener, IContactStayListener
    {
        public List<string> Told = [];
        public Action<Contact> OnBegin = _ => { };

        public void OnContactBegin(Contact contact)
        {
            // Noted before OnBegin runs, since that may destroy either side or cause further
            // lines.
            Note('+', contact);
            OnBegin(contact);
        }

        public void OnContactStay(Contact contact) => Note('=', contact);

        public void OnContactEnd(Contact contact) => Note('-', contact);

        private void Note(char what, Contact contact) => Told.Add($"{Owner.Name}{what}{contact.Other?.Owner.Name ?? "nobody"}");
    }
}
