namespace Game.Battle;

/// <summary>Chain lightning: a fast bullet that jumps from foe to foe.</summary>
public abstract class BookSDLSkill(BookCue cue, BookValue? hits = null) : BookSkill
{
    protected override BookCue Cue => cue;

    /// <param name="foe">The first target; null aims at the nearest foe.</param>
    /// <param name="count">The number of hits.</param>
    public void triggerEffect(Foe? foe, int count)
    {
        if (count <= 0 || (foe ?? hero.findNearestTarget()) is not { } target)
            return;

        hero.createBullet(MakeChain(target, count, BookConfig.aRate * (1 + hero.sdlDamageRate)));
    }

    /// <summary>The foe nearest to the hero within the book's range, other than this one.</summary>
    public Unit? getCatapultUnit(Unit unit) => NearestOther(unit, BookConfig.aRange);

    protected override bool AnswerCue(Foe? foe)
    {
        triggerEffect(foe, (int)(hits ?? BookValue.Count).Of(bookData));
        return true;
    }

    protected BulletInstanceData MakeChain(Foe target, int count, double damageRate) =>
        MakeChain(BookConfig.bullet!, target, count, BookConfig.aRange, damageRate);
}
