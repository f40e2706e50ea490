/*
 * Lets two sides of six fight by simple rules and compares the written accounts of whole battles.
 * Brawl seeds the shared random source, places the units and plays a fixed pattern of frames. In
 * each frame a Brawler lands, recovers, drinks, walks or strikes, and a strike comes back through
 * the target's hurt, which decides whether it falls, is thrown or is stunned. Everything is added
 * to the static list Told, so battles must run one after another.
 */
using Engine.Collision;

namespace Game.Tests.Battle;

/// <summary>A whole battle from a script: two sides meet, strike, poison, stun and throw each other, drink, and fall.</summary>
public sealed class BrawlTests
{
    [Fact]
    public void The_same_chance_and_frames_give_the_same_battle()
    {
        var first = Arena.Brawl(seed: 3);
        // Lines hold ids and exact places, so one draw more or less, or ids that do not start anew
        // with each Arena, makes the accounts differ.
        Assert.Equal(first, Arena.Brawl(seed: 3));
        foreach (var happening in (string[])["loses", "dodges", "is poisoned", "is stunned", "comes to", "is thrown", "lands", "drinks", "falls"])
            Assert.Contains(first, line => line.Contains(happening));
        Assert.NotEqual(first, Arena.Brawl(seed: 4));
    }

    private sealed class Arena : BattleTest
    {
        private const int Seconds = 20;

        public Arena() => SetUpField();

        /// <returns>All that happened, with its place.</returns>
        public static List<string> Brawl(int seed)
        {
            using var arena = new Arena();
            Fighter.Have((BattleProperty.SpeedRate, 1), (BattleProperty.Dodge, 0.1));
            Main.battleObject = new BattleObject { mainNode = Main };
            // Seeded before the units are placed, since their starting places are drawn too.
            RandomSync._randomSharedInstance = new Random(seed);
            // A new list instead of a cleared one, because the caller still holds the account of
            // the battle before.
            Brawler.Told = [];
            for (var i = 0; i < 12; i++)
                Enter<Brawler>(i % 2 == 0 ? UnitGroup.Foe : UnitGroup.Npc).xy = new Vector2(FC.GetRandom(0, 10), FC.GetRandom(-2, 2));
            // Uneven frames on purpose: each three last 0.05+0.025+0.025=0.1 seconds, so 600
            // frames make the 20 seconds.
            for (var i = 0; i < Seconds * 30; i++)
                GameLoop.Frame(i % 3 == 0 ? 0.05 : 1 / 40.0);
            return Brawler.Told;
        }
    }

    public sealed class Brawler : HealthUnit
    {
        private static readonly DotConfig Poison = MakePoison();

        /// <summary>
        /// Seconds until the next strike is allowed. It also runs down while the unit is stunned or
        /// in the air.
        /// </summary>
        private float nextStrike;
        private bool hasDrunk;

        public static List<string> Told { get; set; } = [];

        public override string unitType => IsFoe ? "Foe" : "Npc";

        public override UnitLayer originLayer => IsFoe ? UnitLayer.Foe : UnitLayer.NpcBullet;

        public override int contactUnitGroup => Enemies;

        public override string unitInsClassName => nameof(HealthUnitIns);

        public override bool needMoveBack => true;

        private bool IsFoe => group == UnitGroup.Foe;

        private int Enemies => IsFoe ? UnitGroup.Npc : UnitGroup.Foe;

        public override UnitInsParameters getUnitInsParameter() => new() { maxHealth = 200, attack = 20 };

        /// <summary>
        /// These four hand the other unit to the base. enableUpdate strikes only what it finds in
        /// contactUnits and otherwise walks.
        /// </summary>
        public void beginContactWithFoe(Contact2D contact) => beginContact(contact.otherUnit!);

        public void beginContactWithNpc(Contact2D contact) => beginContact(contact.otherUnit!);

        public void endContactWithFoe(Contact2D contact) => endContact(contact.otherUnit!);

        public void endContactWithNpc(Contact2D contact) => endContact(contact.otherUnit!);

        public override UnitHurtParameters hurt(UnitHurtParameters hit)
        {
            // The base settles the hit first, since the lines below read its results: the real
            // loss, the dodge and whether the unit is still active.
            base.hurt(hit);
            Tell(hit.isDodging ? "dodges" : $"loses {-hit.realChange:0.0}");
            if (hit.dots != null && isDot)
                Tell("is poisoned");
            // One outcome at most for each hit: falling goes before being thrown, and that before
            // being stunned.
            if (!active)
            {
                Tell("falls");
                deleteDirty();
            }
            else if (hit.critical && !hit.isDodging)
            {
                Tell("is thrown");
                airByState = true;
                // Pushes away from the striker by twice the distance between them: one unit apart
                // gives a push of two.
                triggerMoveBack((xy - hit.sourceUnit!.xy) * 2);
            }
            else if (!isStun && hit.tag == "heavy")
            {
                Tell("is stunned");
                stunTime = 0.5f;
                beginStun();
            }

            return hit;
        }

        protected override void awake()
        {
            base.awake();
            bodyType = BodyKind.Dynamic;
        }

        protected override void createNode()
        {
            base.createNode();
            node.size = new Vector2(0.8f, 1.6f);
        }

        protected override void popExtraParts()
        {
            base.popExtraParts();
            healthIns.addDodgeByUnit(dodge);
        }

        protected override void enableUpdate(float dt)
        {
            base.enableUpdate(dt);
            nextStrike -= dt;
            // In the air but no longer moved means that the throw is over.
            if (isAir && moveStatus == UnitMoveStatus.Stay)
            {
                Tell("lands");
                airByState = false;
            }

            if (isStun)
            {
                removeLinearVelocity();
                updateStun(dt);
                // While stunned the unit does nothing else. In the frame in which the time runs
                // out it recovers and goes straight on to act.
                if (stunTime > 0)
                    return;

                Tell("comes to");
                endStun();
            }

            if (isAir || !active)
                return;

            // Once in a life, below 60 of 200 health: 55 would become 105.
            if (!hasDrunk && healthIns.currentHealth < 60)
            {
                hasDrunk = true;
                Tell("drinks");
                cure(50);
            }

            var enemy = Nearest();
            if (enemy == null)
                return;

            // A unit in contact that must still wait keeps walking, and each such frame draws a
            // new speed. The number of draws thus depends on the whole course of the battle.
            if (contactUnits.Contains(enemy) && nextStrike <= 0)
                Strike(enemy);
            else
                updateLinearVelocity(FC.GetRandom(1, 3), enemy.xy);
        }

        private static DotConfig MakePoison()
        {
            var poison = new DotConfig();
            poison.initialize(new Dictionary<string, object?> { ["damageType"] = "base", ["layerType"] = "all" });
            return poison;
        }

        private void Strike(HealthUnit enemy)
        {
            nextStrike = 0.5f;
            removeLinearVelocity();
            // The draws follow a fixed order: strength, heaviness, critical hit, poison. Moving
            // one changes the account of every seed. With an attack of 20 the plain hit lies
            // between 20 and 40.
            var hit = new UnitHurtParameters
            {
                sourceUnit = this,
                targetUnit = enemy,
                change = -healthIns.attack * FC.GetRandom(1, 2),
                tag = FC.GetRandom(0, 1) < 0.2f ? "heavy" : null,
                signCount = 1,
                signRate = 0.3f,
            };
            hit.addCrit(0.2, 2);
            if (FC.GetRandom(0, 1) < 0.2f)
                hit.dots = new() { ["toad"] = new() { key = "toad", dotConfig = Poison, sourceUnit = this, interval = 0.3f, count = 3, attackRate = 0.2f } };
            // Passes the hit to the target, where the override of hurt above writes down the
            // outcome.
            hit.hurt();
        }

        private HealthUnit? Nearest()
        {
            HealthUnit? nearest = null;
            foreach (var other in unitMgr.activeUnits(Enemies))
            {
                // Strictly nearer, so of two equally distant enemies the first one listed stays
                // chosen. Fallen ones are passed over, and null means that no enemy is left.
                if (other.active && (nearest == null || Vector2.Distance(other.xy, xy) < Vector2.Distance(nearest.xy, xy)))
                    nearest = (HealthUnit)other;
            }

            return nearest;
        }

        private void Tell(string what) => Told.Add($"{id} at {xy} {what}");
    }
}
