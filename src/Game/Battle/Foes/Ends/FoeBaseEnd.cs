namespace Game.Battle;

/// <summary>A state that ends the foe. Only its entrance can follow, when something brings it back to life.</summary>
public abstract class FoeBaseEnd : FoeBaseState
{
    public override string nextStateType => "";

    public override bool IsValidNextState(State? next) => next != null && next.stateType == enemyData.prepareStateType;

    /// <summary>Removes the foe even when this state fails, because the stage waits until all its foes are gone.</summary>
    protected internal override void OnBroken()
    {
        CountEnd(death: false);
        Remove();
    }

    /// <summary>Tells everybody who counts the stage's foes, once for each foe.</summary>
    /// <param name="death">The foe was killed; otherwise it leaves.</param>
    /// <param name="loseHealth">Also takes the foe's health, so that it counts as dead for everybody.</param>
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

    /// <summary>Removes the effects on the foe.</summary>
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

    /// <summary>Fades the foe as the phase goes on.</summary>
    /// <returns>Whether the foe has faded out completely.</returns>
    protected bool FadeOut(float dt)
    {
        var gone = Clock.Passed(dt);
        sa?.state.FadesAsOne = true;
        sa?.setAlpha(1 - Clock.Progress);
        return gone;
    }
}
