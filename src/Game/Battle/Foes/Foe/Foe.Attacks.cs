namespace Game.Battle;

/// <summary>Whether a foe may move and attack, its dialogue, and the events of its attacks.</summary>
public partial class Foe
{
    public event Action? attackStateOverEvent;

    /// <summary>Called when the pause after an attack is over.</summary>
    public Action<Foe>? dullStateOverAction { get; set; }

    // Begin, wind-up and end of each attack, for skills that watch this foe.
    public event Action<FoeAttackSkillObject>? counterStartEvent;
    public event Action<FoeAttackSkillObject>? counterPrepareEvent;
    public event Action? counterStopEvent;

    /// <summary>Whether the foe may enter another stage now. Its states vote on that.</summary>
    public BoolObject canConvertObj { get; private set; } = null!;

    /// <summary>Null for a foe without dialogue.</summary>
    public FoeDialogue? dialogueObj { get; private set; }

    public bool canTeamMove => ins.teamObj?.canMove(this) ?? true;

    public bool canTeamAttack => ins.teamObj?.canAttack(this) ?? true;

    public virtual bool canMove => canTeamMove;

    /// <summary>
    /// The cooldown is over, the foe's team lets it attack, and no dialogue holds the fight. Some kinds have no attack.
    /// </summary>
    public virtual bool canAttack =>
        currentAttackDelay >= ins.cooldown && canTeamAttack && ins.atkSkillObj.attackConfig != null
            && !StandsToTalk;

    /// <summary>A dialogue holds the fight: the foe stands where it is until all is said.</summary>
    public bool StandsToTalk => dialogueObj is { stopHeroMove: true };

    public bool canPlayMoveAnime => !StandsToTalk && (ins.teamObj?.canPlayMoveAnime(this) ?? true);

    /// <summary>The state that a foe without health enters: split or death.</summary>
    public string deactiveStateType => canSplitWhenDeath ? ins.splitStateType : ins.deathStateType;

    public void triggerAttackStateOverEvent() => attackStateOverEvent.Tell();

    public void triggerDullStateOver() => dullStateOverAction.Tell(this);

    public void triggerCounterStart(FoeAttackSkillObject attack) => counterStartEvent.Tell(attack);

    public void triggerCounterPrepare(FoeAttackSkillObject attack) => counterPrepareEvent.Tell(attack);

    public void triggerCounterStop() => counterStopEvent.Tell();

    public override void stopCounter()
    {
        counterStartEvent = null;
        counterPrepareEvent = null;
        counterStopEvent = null;
        base.stopCounter();
    }

    public override Bullet? createBullet(BulletInstanceData data) => unitMgr.createFoeBullet(data) as Bullet;

    public void beginContactWithHero(Contact2D contact)
    {
        if (contact.otherUnit != null)
            beginContact(contact.otherUnit);
    }

    public void endContactWithHero(Contact2D contact)
    {
        if (contact.otherUnit != null)
            endContact(contact.otherUnit);
    }

    public void beginContactWithEdge(Contact2D contact) => stateMachine.beginContactWithEdge(contact);

    /// <summary>Starts the foe's dialogue for an occasion, which is one of <see cref="FoeDialogueKey"/>.</summary>
    /// <param name="callBack">Called at once: states don't wait for the end of the dialogue.</param>
    public void startDialogue(string key, Action? callBack)
    {
        if (dialogueObj != null)
            dialogueObj.startDialogue(key, callBack);
        else
            callBack?.Invoke();
    }

    // Timed shots, which no foe has at present.
    partial void updateCreateBullet(float dt);

    partial void stopCreateBullet();

    private void updateDialogueObj(float dt) => dialogueObj?.update(dt);

    private void startDialogueObj() =>
        dialogueObj = group == UnitGroup.Foe && mainData.foeContainDialogue(this) ? new FoeDialogue(this) : null;

    private void stopDialogueObj()
    {
        dialogueObj?.stop();
        dialogueObj = null;
    }

    private void startGetter()
    {
        forceTargetY = 0;
        foeExp = foeGold = foeHonor = foeBattleGold = -1;
    }

    private void stopGetter() => dullStateOverAction = null;

    private void startConvert() => canConvertObj = new BoolObject();

    private void stopConvert()
    {
        canConvertObj?.clear();
        attackStateOverEvent = null;
    }
}
