namespace Game.Battle;

/// <summary>A missile that follows its target and ends when it arrives.</summary>
public abstract class BookMissileBullet : LineBullet
{
    public override string locus => nameof(FollowLocus);

    public override bool needPresolveContactToBegin => true;

    protected abstract string Anime { get; }

    public override void arriveTarget()
    {
        base.arriveTarget();
        removeSkillByTag(Tag.Locus);
        deleteDirty();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        playAnime(Anime, false);
    }
}

/// <summary>A missile that passes through everybody but its target.</summary>
public sealed class Book30Bullet : BookMissileBullet
{
    protected override string Anime => "skill";

    public override bool checkContactUnit(Unit unit) => (instanceData.locus?.targetUnit ?? unit) == unit && base.checkContactUnit(unit);
}

/// <summary>A missile that leaps on, even from a target that it reached without hitting it.</summary>
public sealed class Book45Bullet : BookMissileBullet
{
    protected override string Anime => "skill1";

    public override void arriveTarget()
    {
        createBulletByCatapult(instanceData.locus?.targetUnit, contact: false);
        base.arriveTarget();
    }
}
