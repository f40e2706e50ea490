/*
 * Checks that colliders follow the slots of an animated skeleton: they appear, move, shrink and
 * vanish with the figure, and are named by their slot. CrabUnit hangs a small figure, read from
 * the JSON below, on its node, and the tests step through its animations frame by frame. The frame
 * counts are tied to the key times in that JSON, so the two must be changed together.
 */
using Engine.Collision;
using Game.Tests.UI;

namespace Game.Tests.Battle;

public sealed class UnitSkeletonBodyTests : BattleTest
{
    public UnitSkeletonBodyTests() => SetUpField();

    /// <summary>
    /// A hundred units of the figure are one unit of the field, so the claw at [100, 0] gives a
    /// centre of (1, 0). In "atk" the atkbox shows from 0.2 s to 0.5 s, while the claw moves by 200
    /// until 0.4 s and shrinks to no width at 0.45 s.
    /// </summary>
    private const string Crab = """
        {
          "bones": { "claw": { "at": [100, 0] } },
          "slots": [
            { "name": "box", "on": "claw", "box": [100, 100] },
            { "name": "atkbox", "on": "claw", "box": [200, 100] },
            { "name": "toolbox", "on": "claw", "box": [100, 100] }
          ],
          "animations": {
            "hold": { "box": { "show": [[0, "box"]] }, "toolbox": { "show": [[0, "toolbox"]] } },
            "atk": {
              "atkbox": { "show": [[0, null], [0.2, "atkbox"], [0.5, null]] },
              "claw": { "move": [[0, 0, 0], [0.2, 0, 0], [0.4, 200, 0]], "scale": [[0.4, 1, 1], [0.45, 0, 1]] },
              "events": [[1, "over"]]
            }
          }
        }
        """;

    /// <summary>
    /// Parsed at first use and then shared by the units of these tests, as xunit makes a new
    /// instance of the class for each test.
    /// </summary>
    private static SkeletonData? data;

    [Fact]
    public void Hit_boxes_come_move_and_go_with_the_animation()
    {
        var crab = Enter<CrabUnit>();
        crab.sa!.setAnimation("hold", true);
        Frames(1);
        // The toolbox is shown as well, yet only "box" gets a collider: ending in "box" is not
        // enough.
        Assert.Equal(["body"], crab.colliderTable.Values);
        AssertNear(new Vector2(1, 0), crab.skeletonBody.getCenter());

        crab.sa.setAnimation("atk", false);
        // At sixty frames a second, 11 frames are 0.18 s, just before the box shows at 0.2 s; two
        // more are 0.22 s, just after.
        Frames(11);
        Assert.Empty(Shown(crab));
        Frames(2);
        var claw = Assert.Single(Shown(crab));
        Assert.Equal("attackBody", crab.colliderTable[claw]);
        Frames(8);
        Assert.Equal([claw], Shown(crab)); // reshaped, not made anew: it must not hit twice
        // After 21 frames, 0.35 s, the claw has gone 150 of its 200, so the corner must have moved
        // along with it.
        Assert.InRange(((PolygonCollider)claw).Points[0].X, 0.5f, 2);
        // Now at 27 frames, 0.45 s, where the width reaches zero. The slot is still shown until
        // 0.5 s, so it is the scale that takes the collider away.
        Frames(6);
        Assert.Empty(Shown(crab)); // drawn in to nothing
        Frames(4);

        crab.sa.setAnimation("atk", false);
        Frames(13);
        // A second swing switches the same collider on again, so an animation played over and over
        // does not pile up colliders.
        Assert.Equal([claw], Shown(crab));
    }

    [Fact]
    public void Boxes_of_a_hidden_or_removed_unit_hit_nobody()
    {
        var crab = Enter<CrabUnit>();
        crab.sa!.setAnimation("hold", true);
        crab.skeletonBody.addGroup(crab.sa);
        // The given text replaces the name that the slot would have had, here "body".
        crab.skeletonBody.updateUserBody(crab.sa, "shell");
        Frames(1);
        Assert.Equal(["shell"], crab.colliderTable.Values);
        crab.skeletonBody.removeGroup(crab.sa);
        Assert.Empty(crab.colliderTable);
        // Without groups there are no boxes to take a centre from, and the unit's own bodyCenter
        // is the answer.
        Assert.Equal(crab.bodyCenter, crab.skeletonBody.getCenter());
        crab.deleteDirty();
        Frames(1);
    }

    /// <summary>
    /// ignoreBody drops only the plain body slot; an attack slot keeps its name even then.
    /// </summary>
    [Theory]
    [InlineData("box", false, "body")]
    [InlineData("box", true, null)]
    [InlineData("atkbox", true, "attackBody")]
    [InlineData("toolbox", false, null)]
    [InlineData("hand", false, null)]
    public void Slots_tell_by_their_names_what_they_are(string slot, bool ignoreBody, string? userData) =>
        Assert.Equal(userData, SkeletonPartGroup.getBodyUserData("box", slot, ignoreBody));

    /// <summary>
    /// A collider stays in the table while its slot is hidden and is only disabled, so the table
    /// alone doesn't tell what can hit.
    /// </summary>
    private static IEnumerable<Collider> Shown(Unit unit) => unit.colliderTable.Keys.Where(collider => collider.Enabled);

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.001f, $"{actual} instead of {expected}");

    public sealed class CrabUnit : Unit
    {
        public override UnitLayer originLayer => UnitLayer.Foe;

        protected override void createNode()
        {
            base.createNode();
            sa = SkeletonAnimation_Init.getSkeletonAnimation(data ??= TestFigure.Read("crab", Crab), "crab");
            node.addChild(sa!);
        }
    }
}
