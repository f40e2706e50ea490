namespace Game.Battle;

/// <summary>Chain lightning: a fast bullet that leaps from foe to foe.</summary>
public abstract class BookSDLSkill(BookCue cue, BookValue? hits = null) : BookSkill
{
    private const float FlightTime = 0.25f;

    protected override BookCue Cue => cue;

    /// <param name="foe">None aims at the nearest.</param>
    /// <param name="count">Hits of the chain.</param>
    public void triggerEffect(Foe? foe, int count)
    {
        if (count <= 0 || (foe ?? hero.findNearestTarget()) is not { } target)
            return;

        hero.createBullet(MakeChain(target, count, BookConfig.aRate * (1 + hero.sdlDamageRate)));
    }

    /// <summary>The foe nearest to the hero, other than this one and within the book's range.</summary>
    public Unit? getCatapultUnit(Unit unit)
    {
        (Unit? Foe, float Distance) best = (null, float.MaxValue);
        foreach (var other in unitMgr.activeEnemies())
        {
            var distance = Vector2.Distance(hero.bodyCenter, other.bodyCenter);
            if (other != unit && distance <= BookConfig.aRange && distance < best.Distance)
                best = (other, distance);
        }

        return best.Foe;
    }

    protected override bool AnswerCue(Foe? foe)
    {
        triggerEffect(foe, (int)(hits ?? BookValue.Count).Of(bookData));
        return true;
    }

    protected BulletInstanceData MakeChain(Foe target, int count, double damageRate)
    {
        var chain = Chained(createBulletInstance(BookConfig.bullet!, hero.bodyCenter, damageRate), count);
        chain.catapult!.contactUnits.Add(target);
        return ShotAt(chain, target, FlightTime, getCatapultUnit(target));
    }

    /// <summary>Makes a shot leap on until it has hit so often.</summary>
    protected BulletInstanceData Chained(BulletInstanceData shot, int count)
    {
        (shot.impactSa, shot.impactAni) = ("eft_skill_21", "skill2");
        shot.addHurtSource(UnitHurtSource.SDL);
        shot.catapult = new BulletCatapultData
        {
            count = count,
            range = BookConfig.aRange,
            needRecordContactUnit = true,
            needClearRecordContactUnit = true,
            needAddRemainCount = true,
        };
        return shot;
    }
}
