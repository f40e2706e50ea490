namespace Game.Battle;

/// <summary>Whether a foe may move and attack, what it shoots, and who hears of its attacks.</summary>
public partial class Foe
{
    private ExtendList<FoeCreateAttackBulletObject>? _createBulletObjects;

    public event Action? attackStateOverEvent;

    /// <summary>Told when the foe has rested after an attack.</summary>
    public Action<Foe>? dullStateOverAction { get; set; }

    // It strikes back.
    public event Action<FoeAttackSkillObject>? counterStartEvent;
    public event Action<FoeAttackSkillObject>? counterPrepareEvent;
    public event Action? counterStopEvent;

    /// <summary>It may go over to another stage now.</summary>
    public BoolObject canConvertObj { get; private set; } = null!;

    /// <summary>None for a foe that has nothing to say.</summary>
    public FoeDialogue? dialogueObj { get; private set; }

    /// <summary>The timed shots that it runs, its own and those of its likenesses.</summary>
    public FoeCreateAttackBulletObject[] createBulletObjects => _createBulletObjects?.Array ?? [];

    public bool canTeamMove => ins.teamObj?.canMove(this) ?? true;

    public bool canTeamAttack => ins.teamObj?.canAttack(this) ?? true;

    public virtual bool canMove => canTeamMove;

    /// <summary>Its turn has come. Some kinds have no attack.</summary>
    public virtual bool canAttack =>
        currentAttackDelay >= ins.cooldown && canTeamAttack && ins.atkSkillObj.attackConfig != null
            && dialogueObj is not { stopHeroMove: true };

    public bool canPlayMoveAnime => ins.teamObj?.canPlayMoveAnime(this) ?? true;

    /// <summary>The state of a foe without health.</summary>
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

    public void addCreateBullet(FoeCreateAttackBulletObject obj) => (_createBulletObjects ??= []).Add(obj);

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

    /// <summary>Says what it has to say in that situation.</summary>
    /// <param name="callBack">At once: its states don't wait for words.</param>
    public void startDialogue(string key, Action? callBack)
    {
        if (dialogueObj != null)
            dialogueObj.startDialogue(key, callBack);
        else
            callBack?.Invoke();
    }

    private void updateCreateBullet(float dt)
    {
        foreach (var volley in createBulletObjects)
        {
            volley.update(dt);
            if (!volley.deleteLater)
                continue;

            volley.stop();
            _createBulletObjects?.Remove(volley);
        }
    }

    private void stopCreateBullet()
    {
        foreach (var volley in createBulletObjects)
            volley.stop();
        _createBulletObjects = null;
    }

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
