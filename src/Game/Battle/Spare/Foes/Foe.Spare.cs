/*
 * Lets other code play a foe's animations, ask what kind of foe it is, change its state and copy
 * it. The play methods take their names from properties, many of them virtual, so a subclass can
 * change an animation by overriding its name. State changes hand a state name from ins to
 * stateMachine.TryEnter and return its answer.
 */
namespace Game.Battle;

partial class Foe
{
    public virtual string attackWarnAnime => "";

    /// <summary>
    /// Draws again on each read, so two reads can differ; keep the value if it is needed twice.
    /// </summary>
    public virtual string hitoutAnime => IntConvert.toCCRandomIndex(2) == 0 ? "dead3" : "dead4";

    public virtual string ragePrepareAnime => "rage";

    public virtual string rageOverAnime => "";

    public virtual string splitAnime => "hold";

    public float playAttackWarnAnime() => playAnime(attackWarnAnime, false);

    public float playHitoutAnime() => playAnime(hitoutAnime, false);

    public float playRagePrepareAnime() => playAnime(ragePrepareAnime, false);

    public float playRageOverAnime() => playAnime(rageOverAnime, false);

    public float playSuicideAnime() => playAnime(suicideAnime, false);

    public float playSplitAnime() => playAnime(splitAnime, false);

    public float playSummonAnime() => playAnime(roll2Anime, false);

    public bool isRelevanceAvatar => relevanceFoes.Count > 0;

    public bool isClearAvatar => avatarType == FoeAvatarType.Avatar && avatarHealthType == FoeAvatarHealthType.HealthClear;

    public bool isClearMain => avatarType == FoeAvatarType.Main && avatarHealthType == FoeAvatarHealthType.HealthClear;

    public bool isElite => ins.type == FoeType.Elite;

    public override void triggerExit()
    {
        base.triggerExit();
        // Listeners hear of the exit only after the base class has handled it.
        battleObject?.triggerUnitExit(this);
    }

    public void removeNegative() => negativeConfig = null;

    public void increaseMoveBack() => moveBackCount++;

    public void decreaseMoveBack() => moveBackCount--;

    /// <summary>
    /// The offset is subtracted: a foot at (5, 2) with offset (1, 0) gives (4, 2).
    /// </summary>
    public override Vector2 getFootXY(UIObject target, Vector2 offset = default) => foeNode.getFootPos(target) - offset;

    public virtual bool hasShield => false;

    /// <summary>
    /// An inactive foe gives false, and the state machine is not asked.
    /// </summary>
    public bool enterDullState() => active && stateMachine.TryEnter(ins.dullStateType);

    public bool enterHitBackState() => stateMachine.TryEnter(ins.hitBackStateType);

    /// <summary>
    /// Here an inactive foe gives true, the reverse of enterDullState, so the caller can go on.
    /// </summary>
    public bool tryEnterTransformWithoutAnimState() => !active || stateMachine.TryEnter(ins.transformWithoutAnimStateType);

    public bool enterSuicideState() => stateMachine.TryEnter(ins.suicideStateType);

    public void triggerFreezeEffect(float effectTime) => Start("UnitFreezeSkill", Tag.Freeze, "effectTime", effectTime, needReset: true);

    public override Unit? createMirror(HealthUnitMirrorParameters parameters)
    {
        var own = InheritedParameters();
        // The mirror gets its own FoeIns but shares this foe's config.
        own["ins"] = new FoeIns { foeConfig = foeConfig, preparePos = parameters.pos };
        own["healthRate"] = parameters.healthRate;
        // A maximum of 200 at a rate of 0.5 gives the mirror 100 health.
        own["health"] = healthIns.maxHealth * parameters.healthRate;
        // If no foe comes back, the result is null and no mirror event is raised.
        if (unitMgr.createFoe(own, foeConfig) is not Foe mirror)
            return null;

        battleObject.triggerUnitMirror(this, mirror);
        return mirror;
    }

    /// <param name="enemyId">The id of a kind.</param>
    public Foe? getTargetFoe(int enemyId)
    {
        // Returns the first match in the manager's order. Active units that are not a Foe are
        // passed over.
        foreach (var unit in unitMgr.activeEnemies())
        {
            if (unit is Foe foe && foe.ins.foeConfig.id == enemyId)
                return foe;
        }

        return null;
    }
}
