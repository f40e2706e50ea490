/*
 * Fighters of two sides seek each other out and strike, while arrows cross the field, all on the
 * game's own unit classes. A BattleFighter picks its nearest enemy, walks up and plays an attack;
 * the harm comes from a BattleStriker, either the blade that follows a fighter or an arrow, whose
 * contacts end in Strike. The static Hits counts the hurts of all fighters and also varies the
 * next damage number. FieldWidth must be above zero before units are created, because their
 * starting places are remainders by it.
 */
using System.Numerics;
using Engine.Collision;
using Game.Battle;
using Game.Core;
using Game.UI;

namespace Benchmarks;

/// <summary>Looks for the nearest enemy, walks there and strikes.</summary>
internal sealed class BattleFighter : HealthUnit
{
    private const float Reach = 1.5f;

    /// <summary>
    /// Seconds until the next strike is due. It goes on falling below zero while the fighter is
    /// still walking.
    /// </summary>
    private float nextStrike;
    private Unit? enemy;

    public static int Hits { get; set; }

    /// <summary>Grows with the number of fighters, so that each has as many around him.</summary>
    public static float FieldWidth { get; set; }

    public override string unitType => IsFoe ? "Foe" : "Npc";

    public override UnitLayer originLayer => IsFoe ? UnitLayer.Foe : UnitLayer.Npc;

    private bool IsFoe => group == UnitGroup.Foe;

    public override string unitInsClassName => nameof(HealthUnitIns);

    public override bool supportShadow => true;

    /// <summary>
    /// Strike asks for at most 1,996 health at a time, so 1e12 keeps the fighters alive and their
    /// number steady through a run.
    /// </summary>
    public override UnitInsParameters getUnitInsParameter() => new() { maxHealth = 1e12, attack = 10 };

    public override UnitHurtParameters hurt(UnitHurtParameters parameters)
    {
        Hits++;
        base.hurt(parameters);
        // Comes after base.hurt, so the text is taken from the parameters once the hurt has been
        // worked out. Without a source unit the scale passed is 0.
        damageTextObject.addRandomOffsetText(
            parameters.realChangeString(), DamageTextType.normal, DamageAnimeType.normal, unitScaleX: parameters.sourceUnit?.scaleX ?? 0);
        return parameters;
    }

    protected override void awake()
    {
        base.awake();
        bodyType = BodyKind.Dynamic;
        fixAngleType = FixAngleType.SkeletonOnlyScaleX;
    }

    protected override void createNode()
    {
        base.createNode();
        var number = (int)config!["number"]!;
        sa = SkeletonAnimation_Init.getSkeletonAnimation("enemy1")!;
        node.addChild(sa);
        sa.zLayer = SortingLayer.Unit;
        sa.enableSort = true;
        sa.setAnimation("walk", true, time: number * 0.1f);
        node.size = new Vector2(1.6f, 2.4f);
        // Depends on the number alone, so a run can be repeated. Number 4 on a field 20 wide
        // stands at (9.2, 0) and may first strike after 0.4 seconds.
        node.xy = new Vector2(number * 7.3f % FieldWidth, number * 3 % 5 - 2);
        nextStrike = number % 10 * 0.1f;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        nextStrike -= dt;
        // An enemy is kept until a strike is due, which saves searches. Once it is due but the
        // enemy is out of reach, the search runs at each update, as only a strike sets nextStrike
        // back to 1.
        if (enemy == null || nextStrike <= 0)
            enemy = Nearest();
        if (enemy == null)
            return;

        var way = enemy.footCenter - footCenter;
        // Within reach but before a strike is due, neither branch runs.
        if (way.Length() > Reach)
        {
            updateLinearVelocity(2, enemy.footCenter);
        }
        else if (nextStrike <= 0)
        {
            nextStrike = 1;
            removeLinearVelocity();
            updateScaleX(way.X < 0 ? -1 : 1);
            playAnime("atk1", false);
        }
    }

    private Unit? Nearest()
    {
        Unit? nearest = null;
        var shortest = float.MaxValue;
        foreach (var enemy in unitMgr.activeUnits(IsFoe ? UnitGroup.Npc : UnitGroup.Foe))
        {
            // Squared distances give the same order without a root. On a tie the first one found
            // stays, and an empty group gives null.
            var distance = Vector2.DistanceSquared(enemy.footCenter, footCenter);
            if (distance >= shortest)
                continue;

            shortest = distance;
            nearest = enemy;
        }

        return nearest;
    }
}

/// <summary>What hits another unit does so once for each time they touch.</summary>
internal abstract class BattleStriker : Unit
{
    protected void beginContactWithFoe(Contact2D contact) => Strike(contact);

    protected void beginContactWithNpc(Contact2D contact) => Strike(contact);

    protected override void awake()
    {
        base.awake();
        bodyType = BodyKind.Dynamic;
    }

    private void Strike(Contact2D contact)
    {
        // Only the collider named "body" counts, so touching another part of a unit does no harm.
        // Arrows have a "body" too but are no HealthUnit, so two that cross are passed over.
        if (contact.otherColliderName != "body" || contact.otherUnit is not HealthUnit target)
            return;

        new UnitHurtParameters
        {
            // The change runs from -1000 to -1996 and then starts over: after 1,000 hits it is
            // -1003.
            targetUnit = target,
            sourceUnit = sourceUnit as HealthUnit,
            change = -1000 - BattleFighter.Hits % 997, // the same number again would need no new letters
        }.hurt();
    }
}

/// <summary>Strikes where its fighter's figure shows a hit box.</summary>
internal sealed class BattleBlade : BattleStriker
{
    private BattleFighter fighter = null!;

    public override UnitLayer originLayer => fighter.group == UnitGroup.Foe ? UnitLayer.FoeBullet : UnitLayer.NpcBullet;

    public override Unit sourceUnit => fighter;

    public override bool needSkeletonIgnoreBody => true;

    protected override void prepareCreate()
    {
        // Has to come before the base call and before originLayer or sourceUnit is read, since
        // both use the fighter.
        fighter = (BattleFighter)config!["fighter"]!;
        base.prepareCreate();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        skeletonBody.addGroup(fighter.sa);
    }

    protected override void enableFixUpdate(float dt)
    {
        base.enableFixUpdate(dt);
        // The blade has no movement of its own here; it is put back on its fighter at each fixed
        // step.
        xy = fighter.xy;
    }
}

/// <summary>Flies across the field again and again.</summary>
internal sealed class BattleArrow : BattleStriker
{
    public override UnitLayer originLayer => UnitLayer.HeroBullet;

    protected override void createNode()
    {
        base.createNode();
        var number = (int)config!["number"]!;
        sa = SkeletonAnimation_Init.getSkeletonAnimation("eft_ammo_1")!;
        node.addChild(sa);
        sa.zLayer = SortingLayer.Bullet;
        sa.setAnimation("skill1", true);
        // Seven rows, 0.8 apart, from -2 to 2.8. Number 3 is in row 2, at a height of -0.4.
        node.xy = new Vector2(number * 1.7f % BattleFighter.FieldWidth, number * 3 % 7 * 0.8f - 2);
    }

    protected override void popFixture() => createFixture(new PolygonCollider2DShape(0.4f, 0.1f), "body");

    protected override void popExtraParts()
    {
        base.popExtraParts();
        updateLinearVelocity(3, 0f);
    }

    protected override void enableFixUpdate(float dt)
    {
        base.enableFixUpdate(dt);
        // Past the right edge the arrow starts over at 0 in the same row, so the number in flight
        // stays the same.
        if (xy.X > BattleFighter.FieldWidth)
            xy = new Vector2(0, xy.Y);
    }
}
