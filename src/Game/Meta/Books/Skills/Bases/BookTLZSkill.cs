namespace Game.Battle;

/// <summary>Thunder palms: a volley that falls on foes, one palm in the next frame, then one after each "interval".</summary>
public abstract class BookTLZSkill(BookCue cue, BookValue? shots = null) : BookSkill
{
    private float currentInterval;
    private int index;

    public BookTLZSkillStatus status { get; protected set; }

    /// <summary>The number of palms in this volley.</summary>
    public int count { get; private set; }

    /// <summary>The points where palms fall, in turn. If empty: the nearest foe, or else <see cref="otherTargetVecs"/>.</summary>
    public List<Vector2> targetVecs { get; } = [];

    public List<Vector2> otherTargetVecs { get; } = [];

    protected override BookCue Cue => cue;

    /// <summary>How far a palm may miss its point on each axis, in metres.</summary>
    protected virtual float Scatter => 0.5f;

    protected virtual double DamageRate => BookConfig.aRate * (1 + hero.tlzDamageRate);

    public override void update(float dt)
    {
        base.update(dt);
        if (status != BookTLZSkillStatus.Stay || (currentInterval += dt) < BookConfig.interval)
            return;

        createBullet();
        currentInterval = 0;
    }

    public void createBullet()
    {
        var place = AimPoint() + new Vector2(RandomSync.CCRANDOM_MINUS1_1, RandomSync.CCRANDOM_MINUS1_1) * Scatter;
        var palm = createBulletInstance(BookConfig.bullet!, place, DamageRate);
        palm.scale = BookConfig.aScale;
        hero.createBullet(palm);
        if (++index >= count)
            status = BookTLZSkillStatus.None;
    }

    protected override bool AnswerCue(Foe? foe)
    {
        if (status == BookTLZSkillStatus.Stay)
            return false;

        StartVolley((int)(shots ?? BookValue.Count).Of(bookData));
        return true;
    }

    /// <summary>Starts a new volley without target points, even if one is running.</summary>
    protected void StartVolley(int palms)
    {
        if (palms <= 0)
            return;

        targetVecs.Clear();
        otherTargetVecs.Clear();
        (count, index, currentInterval, status) = (palms, 0, BookConfig.interval, BookTLZSkillStatus.Stay);
    }

    private Vector2 AimPoint()
    {
        if (targetVecs.Count > 0)
            return targetVecs[index % targetVecs.Count];
        if (hero.findNearestTarget() is { } foe)
            return foe.groundCenter;
        return otherTargetVecs.Count > 0
            ? otherTargetVecs[index % otherTargetVecs.Count]
            : hero.footCenter + new Vector2(hero.scaleX > 0 ? 1 : -1, 0);
    }
}

public enum BookTLZSkillStatus
{
    None = 0,

    /// <summary>Armed: the skill waits for an event before the volley.</summary>
    Prepare = 1,

    /// <summary>The volley is running.</summary>
    Stay = 2,
}
