namespace Game.Battle;

/// <summary>The last thing that a foe does. Only somebody who brings it back to life interrupts it.</summary>
public abstract class FoeBaseEnd : FoeBaseState
{
    public override string nextStateType => "";

    public override bool IsValidNextState(State? next) => next != null && next.stateType == enemyData.prepareStateType;

    /// <summary>The stage waits until all its foes are gone, so this one goes whatever went wrong.</summary>
    protected internal override void OnBroken()
    {
        CountEnd(death: false);
        Remove();
    }

    /// <summary>Tells those who count the stage's foes, once for each foe.</summary>
    /// <param name="death">It was killed; otherwise it only goes.</param>
    /// <param name="loseHealth">It counts as dead for all others as well.</param>
    protected void CountEnd(bool death, bool loseHealth = true)
    {
        if (enemy.otherData.statDeath)
            return;

        enemy.otherData.statDeath = true;
        if (loseHealth)
            enemyData.triggerLeave();
        if (death)
            battleObject.foeDeath(enemy, enemyData.statCount);
        else
            battleObject.foeLeave(enemy, enemyData.statCount);
    }

    /// <summary>Takes off what works on the foe.</summary>
    protected void Clear()
    {
        enemy.textObject.clearText();
        enemy.removeSkillsByTags(Foe.DeathRemoveTags);
    }

    protected void Remove()
    {
        enemy.deleteDirty();
        battleObject.triggerBattleFail();
    }

    /// <returns>Whether it is gone.</returns>
    protected bool FadeOut(float elapsed, float time)
    {
        sa?.state.FadesAsOne = true;
        sa?.setAlpha(Math.Clamp(1 - elapsed / time, 0, 1));
        return elapsed >= time;
    }
}
