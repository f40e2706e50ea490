/*
 * Runs a whole brawl of twelve units twice with one seed and compares the logs, to prove that
 * chance, physics and contacts repeat exactly. Each Brawler walks to its nearest enemy, and
 * contacts call back into Take, which logs the blow and either throws the unit back or removes it.
 * The log is static and shared by the brawlers, so Fight replaces it before units enter.
 */
using System.Numerics;
using Engine;
using Engine.Collision;
using Game.Battle;
using Game.Core;

namespace Game.Tests.Battle;

/// <summary>Units that meet, strike, are thrown back and fall.</summary>
public sealed class BrawlTests : BattleField
{
    /// <summary>
    /// Game time, not frames: Fight turns it into 600 frames that last 20 s together.
    /// </summary>
    private const int Seconds = 20;

    [Fact]
    public void The_same_chance_and_frames_give_the_same_battle()
    {
        var first = Fight(seed: 3);
        var second = Fight(seed: 3);
        Assert.Equal(first, second);
        // Two empty logs would be equal too, so a good number of falls must be in them; the other
        // seed shows that chance really matters.
        Assert.True(first.Count(line => line.EndsWith("falls")) > 5, string.Join('\n', first));
        Assert.NotEqual(first, Fight(seed: 4));
        Assert.Empty(Errors);
    }

    /// <returns>Every blow and every fall, with its place.</returns>
    private List<string> Fight(int seed)
    {
        Units.deleteAllUnits();
        // The seed must be set before the units enter, because their places are already drawn from
        // it.
        RandomSync._randomSharedInstance = new Random(seed);
        // A new list rather than a cleared one: the caller still holds the list of the fight
        // before.
        Brawler.Told = [];
        for (var i = 0; i < 12; i++)
            Enter<Brawler>(i % 2 == 0 ? UnitGroup.Foe : UnitGroup.Npc).xy = new Vector2(FC.GetRandom(0, 10), FC.GetRandom(-2, 2));
        // Frames are uneven on purpose: one of 0.05 s and two of 0.025 s make 0.1 s, a thirtieth
        // of a second on average. The result must repeat even when frames and physics steps don't
        // coincide.
        for (var i = 0; i < Seconds * 30; i++)
            GameLoop.Frame(i % 3 == 0 ? 0.05 : 1 / 40.0);
        return Brawler.Told;
    }

    /// <summary>Walks to the nearest enemy. Every contact is a blow that throws back; the third one is the last.</summary>
    public sealed class Brawler : Unit
    {
        private int blows;

        public static List<string> Told { get; set; } = [];

        /// <summary>
        /// Contact handlers are looked up by this name, so the two sides reach beginContactWithFoe
        /// and beginContactWithNpc of each other.
        /// </summary>
        public override string unitType => group == UnitGroup.Foe ? "Foe" : "Npc";

        public override UnitLayer originLayer => group == UnitGroup.Foe ? UnitLayer.Foe : UnitLayer.NpcBullet;

        public override bool needMoveBack => true;

        protected override void awake()
        {
            base.awake();
            bodyType = BodyKind.Dynamic;
        }

        protected override void popFixture() => createFixture(new CircleCollider2DShape(0.4f), "body");

        protected override void enableUpdate(float dt)
        {
            base.enableUpdate(dt);
            Unit? nearest = null;
            foreach (var other in unitMgr.activeUnits(group == UnitGroup.Foe ? UnitGroup.Npc : UnitGroup.Foe))
            {
                // The comparison is strict, so of two enemies equally far the first in the
                // manager's order wins, which keeps the choice repeatable.
                if (nearest == null || Vector2.Distance(other.xy, xy) < Vector2.Distance(nearest.xy, xy))
                    nearest = other;
            }

            // Only a unit at rest sets off. Otherwise it would draw a new speed every frame and
            // cancel the throw of triggerMoveBack.
            if (nearest != null && moveStatus == UnitMoveStatus.Stay)
                updateLinearVelocity(FC.GetRandom(1, 3), nearest.xy);
        }

        public void beginContactWithFoe(Contact2D contact) => Take(contact);

        public void beginContactWithNpc(Contact2D contact) => Take(contact);

        /// <summary>
        /// Both handlers end here. Blows one and two throw the unit straight away from the other,
        /// by three times their distance; the third removes it.
        /// </summary>
        private void Take(Contact2D contact)
        {
            blows++;
            Told.Add($"{unitType} at {xy} {(blows < 3 ? "is hit" : "falls")}");
            if (blows == 3)
                deleteDirty();
            else
                triggerMoveBack((xy - contact.otherUnit!.xy) * 3);
        }
    }
}
