namespace Game.Battle;

/// <summary>The companion of <see cref="EquipmentSkill130303"/>: he appears behind the hero, follows him and strikes.</summary>
public sealed class EquipmentSkill130303Object : UnitObject
{
    private const float Behind = 2;

    /// <summary>The share of his distance to the hero that the companion covers in each frame.</summary>
    private const float Pull = 1f / 60;

    private SkeletonAnimation sa = null!;
    private float _currentInterval;

    /// <summary>Seconds for which the companion stays.</summary>
    public float delay { get; init; }

    /// <summary>Seconds between his strikes.</summary>
    public float interval { get; init; }

    public required Action createBulletAction { get; init; }

    public bool deleteLater { get; private set; }

    public EquipmentSkill130303AnimeStatus animeStatus
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<EquipmentSkill130303AnimeStatus> Phase => field ??= new(phase => Phase.Clock.Length = phase switch
    {
        EquipmentSkill130303AnimeStatus.Appear => sa.setAnimation("appear", false),
        EquipmentSkill130303AnimeStatus.Over => sa.setAnimation("disappear", false),
        _ => delay,
    });

    public override void start()
    {
        var place = unit.footCenter - new Vector2(Behind * unit.scaleX, 0);
        sa = ((Hero)unit).AddEffect("enemy110", SortingLayer.GroundEffect, place)!;
        animeStatus = EquipmentSkill130303AnimeStatus.Appear;
        _currentInterval = interval;
    }

    public override void update(float dt)
    {
        if (!Phase.Clock.Passed(dt))
        {
            if (animeStatus == EquipmentSkill130303AnimeStatus.Stay)
                FollowAndStrike(dt);
        }
        else if (animeStatus == EquipmentSkill130303AnimeStatus.Appear)
        {
            animeStatus = EquipmentSkill130303AnimeStatus.Stay;
        }
        else if (animeStatus == EquipmentSkill130303AnimeStatus.Stay)
        {
            FollowAndStrike(dt); // first, so that a last strike does not replace his leaving
            animeStatus = EquipmentSkill130303AnimeStatus.Over;
        }
        else
        {
            deleteLater = true;
        }
    }

    public override void stop() => sa.removeFromParent();

    private void FollowAndStrike(float dt)
    {
        var step = (unit.footCenter - sa.xy) * Pull;
        sa.scaleX = step.X >= 0 ? 1 : -1;
        sa.xy += step;
        if ((_currentInterval += dt) < interval)
            return;

        _currentInterval = 0;
        sa.setAnimation("atk1", false);
        createBulletAction();
    }
}

public enum EquipmentSkill130303AnimeStatus
{
    None = 0,
    Appear = 1,
    Stay = 2,
    Over = 3,
}
