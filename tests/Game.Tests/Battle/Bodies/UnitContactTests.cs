/*
 * Puts predator and prey units on an empty field and reads the predator's log to see which
 * contacts reach it. A handler is found by name, from the prefix beginContactWith or
 * endContactWith and the other unit's unitType, so Sheep leads to beginContactWithSheep. Frames
 * must run between a change and its assertion, because contacts are noticed while the field
 * advances. The last test calls methods by name directly, without any contact.
 */
using Engine.Collision;

namespace Game.Tests.Battle;

/// <summary>
/// The field has no battle and no layout here, since SetUpField gets no packages; units only need
/// the recycler and the unit manager.
/// </summary>
public sealed class UnitContactTests : BattleTest
{
    public UnitContactTests() => SetUpField();

    [Fact]
    public void A_unit_hears_of_those_that_it_has_a_handler_for()
    {
        // Cub declares no handler itself, so this also covers handlers that are protected and
        // inherited from Wolf.
        var wolf = Enter<Cub>(UnitGroup.HeroBullet);
        var sheep = Enter<Sheep>();
        Frames(1);
        Assert.Equal(["teeth meets wool"], wolf.Heard);
        Assert.Equal([null], sheep.contactDelegates.Values); // looked for once, and missing

        // Three more frames of overlap add nothing to the log: a lasting contact is told once. At
        // x = 5 the shapes, each one wide, are clear of each other, and that ends it.
        Frames(3);
        sheep.xy = new Vector2(5, 0);
        Frames(1);
        Assert.Equal(["teeth meets wool", "parts"], wolf.Heard);
    }

    [Fact]
    public void What_is_hidden_or_lies_on_another_layer_touches_nobody()
    {
        var wolf = Enter<Wolf>(UnitGroup.HeroBullet);
        wolf.visible = false;
        Enter<Sheep>();
        Frames(1);
        Assert.Empty(wolf.Heard);

        // Visibility and layer are changed in turn so that each is shown to block contact by
        // itself: first hidden on the right layer, then visible on the wrong one.
        wolf.currentLayer = UnitLayer.FoeBullet;
        wolf.visible = true;
        Frames(1);
        Assert.Empty(wolf.Heard);

        wolf.currentLayer = UnitLayer.HeroBullet;
        Frames(1);
        Assert.Single(wolf.Heard);
        // Hiding a unit in mid-contact ends the contact, which adds the second entry.
        wolf.visible = false;
        Frames(1);
        Assert.Equal(2, wolf.Heard.Count);
    }

    [Fact]
    public void Colliders_without_a_name_are_felt_all_the_same()
    {
        var wolf = Enter<Wolf>(UnitGroup.HeroBullet);
        wolf.createFixture(new CircleCollider2DShape(1), "tail", wolf.node.go, append: true);
        // With deleteAll false the name table is emptied while something solid remains, so the
        // contact still comes, with an empty colliderName before " meets wool".
        wolf.destroyAllFixtures(deleteAll: false);
        Assert.Empty(wolf.colliderTable);
        Enter<Sheep>();
        Frames(1);
        Assert.Equal([" meets wool"], wolf.Heard);

        // A round trip through the pool builds the fixtures again by popFixture, so the name is
        // back.
        wolf.push();
        wolf.pop(null);
        Frames(1);
        Assert.Equal("teeth meets wool", wolf.Heard[^1]);
    }

    [Fact]
    public void Methods_are_called_by_name()
    {
        var wolf = Enter<Wolf>(UnitGroup.HeroBullet);
        Assert.True(wolf.invokeMethod("Howl"));
        Assert.True(wolf.invokeMethod("Howl", 3));
        // The overload is chosen by the arguments: none gives "howl 1", 3 gives "howl 3". A string
        // fits neither, and the call returns false instead of throwing, as it does for an unknown
        // name.
        Assert.False(wolf.invokeMethod("Howl", "loud"));
        Assert.False(wolf.invokeMethod("Sing"));
        Assert.Equal(["howl 1", "howl 3"], wolf.Heard);
    }

    public class Wolf : Unit
    {
        public List<string> Heard { get; private set; } = [];

        public override UnitLayer originLayer => UnitLayer.HeroBullet;

        public void Howl() => Howl(1);

        public void Howl(int times) => Heard.Add($"howl {times}");

        protected override void awake()
        {
            base.awake();
            bodyType = BodyKind.Dynamic;
            Heard = [];
        }

        protected override void popFixture() => createFixture(new PolygonCollider2DShape(1, 1), "teeth");

        protected void beginContactWithSheep(Contact2D contact) =>
            Heard.Add($"{contact.colliderName} meets {contact.otherColliderName}");

        protected void endContactWithSheep(Contact2D contact) => Heard.Add("parts");
    }

    public sealed class Cub : Wolf;

    public sealed class Sheep : Unit
    {
        /// <summary>
        /// This text completes the handler names in Wolf; changing it silences them.
        /// </summary>
        public override string unitType => "Sheep";

        public override UnitLayer originLayer => UnitLayer.Foe;

        protected override void popFixture() => createFixture(new CapsuleCollider2DShape(new Vector2(1, 2)), "wool");
    }
}
