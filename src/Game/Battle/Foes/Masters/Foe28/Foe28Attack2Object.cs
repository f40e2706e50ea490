namespace Game.Battle;

/// <summary>
/// One ring of the drummer: it is marked, then three volleys strike it. Each hurts a target who stands on the ring.
/// </summary>
public sealed class Foe28Attack2Object(FoeBaseAttack attack, RingBlow ring)
{
    public const string Figure = "eft_ammo_11";

    private const int Volleys = 3;
    private const float VolleyInterval = 0.3f;

    /// <summary>Wider rings use the skeleton's large layout, which is drawn around a hole of this width.</summary>
    private const float BigWidth = 8;

    private readonly UnitWarningObject warningObject = new() { unit = attack.enemy };
    private readonly List<Foe28Attack2BulletObject> _objs = [];
    private readonly List<Vector2> _pos = [];
    private readonly AttackRoutine routine = new();
    private int _posIndex;
    private int _hurtCount;

    public Foe enemy => attack.enemy;

    public bool IsBig => ring.Outer > BigWidth;

    public bool IsOver => !routine.IsRunning && _objs.TrueForAll(static volley => volley.IsOver);

    public void start(float warningTime, int rangeType, float range)
    {
        LayOut();
        warningObject.start();
        if (rangeType is FoeRangeType.hollow or FoeRangeType.hollowPart)
            ring.Warn(warningObject, warningTime, range);
        routine.Start(AttackStep.Of(Strikes(warningTime)));
    }

    public void update(float dt)
    {
        warningObject.update(dt);
        foreach (var volley in _objs)
            volley.update(dt);
        routine.Update(dt);
    }

    public void stop()
    {
        warningObject.stop();
        _objs.ForEach(static volley => volley.stop());
    }

    /// <summary>Where the next strike of a volley is shown.</summary>
    public Vector2 getAmmoPos() => _pos.AtOrLast(_posIndex++);

    public void triggerHurtAttackTarget()
    {
        if (attack.attackTarget is { } target && ring.Reaches(enemy, target))
            attack.hurtAttackTarget(target);
        if (++_hurtCount >= Volleys)
            warningObject.hideWarning();
    }

    private IEnumerable<AttackStep> Strikes(float warningTime)
    {
        yield return warningTime;
        yield return AttackStep.Series(Volleys, VolleyInterval, _ => _objs.Add(new Foe28Attack2BulletObject(this).start()));
    }

    /// <summary>
    /// Chooses random places from the bones of the layout, and moves them outwards by the width of the ring's hole.
    /// </summary>
    private void LayOut()
    {
        var centre = enemy.footCenter;
        if (enemy.parentNode.PutFigure(Figure, centre, SortingLayer.Ground) is not { } layout)
            return;

        var (anime, bones, hole) = IsBig ? ("locus2", 45, BigWidth) : ("locus1", 23, 0);
        layout.setAnimation(anime, false);
        for (var i = 0; i < bones; i++)
        {
            var way = layout.getBonePosition(enemy.parentNode, $"ammo{IntConvert.toCCRandomIndex(bones) + 1}") - centre;
            _pos.Add(centre + way + (way.Length() > 1e-5f ? Vector2.Normalize(way) * (ring.Inner - hole) / 2 : default));
        }

        layout.removeFromParent();
    }
}
