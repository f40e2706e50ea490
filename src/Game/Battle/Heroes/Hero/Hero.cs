/*
 * Builds the hero on his node, starts and stops his abilities, and creates copies of him that
 * fight by themselves. popPrepare, popNode and popExtraParts bring him into play, ending with
 * EnterField and the start of the state machine; pushExtraParts takes him out again. The category
 * decides the rest: Normal and Avatar begin in HeroAwake, while other categories read their place
 * from config, begin in HeroHold and may get a skill that fights for them. createMirror fills the
 * config that such a copy reads later.
 */
using EducationUI;
using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// The player's hero in battle, and copies of him. This file has his start and end; each of the others has one of his abilities.
/// What starts when he enters the field is stopped in reverse order when he leaves.
/// </summary>
public partial class Hero : HealthUnit
{
    /// <summary>
    /// Names of the states that EnterField hands to the state machine. HeroAttack reports its class
    /// name as its stateType, so a renamed state class must be renamed here too.
    /// </summary>
    private static readonly string[] StateTypes =
    [
        "HeroAwake", "HeroAttack", "HeroBack", "HeroDeath", "HeroHold", "HeroStun", "HeroSkill", "HeroBreakthrough", "HeroChangeBg",
        "HeroChangeBg2", "HeroReset", "HeroShow",
    ];

    public HeroNode heroNode { get; private set; } = null!;

    public HeroIns ins => (HeroIns)unitIns;

    public HeroConfig heroConfig => ins.data.config;

    public HeroChargeObject? chargeObject { get; private set; }

    /// <summary>A factor on the hero's own movement; 0 for shadows that only strike.</summary>
    public float moveRate { get; set; } = 1;

    public override string unitType => "Hero";

    public override UnitLayer originLayer => UnitLayer.Hero;

    public override int contactUnitGroup => UnitGroup.Foe;

    public override CCNode parentNode => battleScene.heroNode;

    /// <summary>
    /// A shadow that only strikes cannot have shadows of its own.
    /// </summary>
    public override bool supportShadow => category != HealthUnitCategory.ShadowOnlyAtk;

    /// <summary>
    /// Values in config win over those of heroConfig, except for attack, which comes from
    /// heroConfig alone.
    /// </summary>
    public override UnitInsParameters getUnitInsParameter() => new()
    {
        currHealth = config.doubleValue("health", -1),
        maxHealth = config.doubleValue("maxHealth", heroConfig.basic.health),
        attack = heroConfig.basic.attack,
    };

    /// <summary>Called before a battle begins.</summary>
    public void prepareGame()
    {
        // EnterField sets this factor only for copies; the player's own hero gets it back here.
        moveRate = 1;
        footCenter = battleObject.edge.moveRect.Center;
        stateMachine.TryEnter(State.HeroAwake);
    }

    /// <summary>Fades in the screen after a change of place.</summary>
    public void startGame() => (mainNode.Parent as EducationAdapterNode)?.hiddenAni.Play();

    public void stopGame() { }

    /// <summary>Passes the start of a chapter on to the hero's equipment.</summary>
    public void startChapter(ISimpleChapterData chapterData)
    {
        // Skills charged earlier are dropped before the chapter start reaches the skills and the
        // weapon on trial.
        forgetReadySkills();
        skillManager.startChapter(chapterData);
        tryUseWeaponByStartChapter(chapterData);
    }

    public void beginContactWithFoe(Contact2D contact)
    {
        if (contact.otherUnit is { } other)
            beginContact(other);
    }

    public void endContactWithFoe(Contact2D contact)
    {
        if (contact.otherUnit is { } other)
            endContact(other);
    }

    /// <summary>Turns the hero: 1 faces right, -1 left.</summary>
    public void setDirection(float direction) => heroNode.setDirection(direction);

    /// <summary>
    /// Makes a copy of the hero from his config, with new HeroData, so the copy does not share the
    /// player's loadouts. The entries passed to createHero become the copy's settings: EnterField
    /// reads pos, scaleX and fixAtkAniIndex under these same names, so a key must be changed in
    /// both places.
    /// </summary>
    public override Unit? createMirror(HealthUnitMirrorParameters p)
    {
        var data = new HeroData();
        data.reloadByConfig(heroConfig);
        if (curWeaponData is { } weapon)
        {
            // The weapon is a new instance built from the config alone, so changes to it do not
            // touch the player's piece.
            var copy = new EquipmentInstance();
            copy.reloadByConfig(weapon.config);
            data.updateWeaponInstance(copy);
        }

        var mirror = unitMgr.createHero(new Dictionary<string, object?>
        {
            ["ins"] = new HeroIns { data = data, propertyRate = p.propertyRate },
            ["category"] = (int)p.category,
            ["pos"] = p.pos,
            ["sourceUnit"] = this,
            ["duration"] = p.duration,
            ["scaleX"] = p.scaleX,
            ["fixAtkAniIndex"] = p.fixAtkAniIndex,
        });
        if (p.needMoveRect)
            ((Hero)mirror).addMoveRect(battleObject.heroMoveRect);
        return mirror;
    }

    protected override void prepareCreate()
    {
        base.prepareCreate();
        bodyType = BodyKind.Dynamic;
        prepareEquipment();
        enemies = [];
    }

    protected override void prepareUnitIns()
    {
        base.prepareUnitIns();
        // A copy from createMirror brings its own data, which is kept; a hero without any uses the
        // player's.
        ins.data ??= mainData.heroData;
    }

    protected override void createUnitNode()
    {
        // The bin must be registered under the same name that the next call asks for.
        Recycler.Current?.AddBin(nameof(HeroNode), static made => made.Add<HeroNode>(), prepared: 1);
        createUnitNode<HeroNode>(nameof(HeroNode));
    }

    protected override void createNode()
    {
        base.createNode();
        heroNode = (HeroNode)node;
        heroNode.changeSaEvent += HeroNode_ChangeSaEvent;
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        atkAniIndex = 0;
        // Clears the strike that an earlier use may have fixed. EnterField sets it again for
        // shadows that only strike, so this has to come first.
        fixAtkAniIndex = IC.NotFound;
        // Skins come before all other parts, because startVanity already adds costumes to them.
        startSkin();
    }

    protected override void popNode()
    {
        base.popNode();
        // The node is reloaded before sa is read from it, so that sa is the figure in use now.
        heroNode.reload();
        sa = heroNode.sa;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        startCrit();
        startCharge();
        startBook();
        startBless();
        startMind();
        startSticker();
        startVanity();
        startPath();
        startEquipment();
        startTraining();
        startDialogueObj();
        startResetProperty();
        startBattleAds();
        startSpecTask();
        startVip();
        startTryUseEquipment();
        startBattle();
        startAI();
        startPower();
        ljHurtUnitAction = null;
        triggerLJAction = null;
        // Comes after all the starts above, because it loads the states and gives copies their
        // fighting skills, which may rely on those parts. Begin must follow it, since EnterField
        // chooses the first state.
        EnterField();
        stateMachine.Begin();
    }

    /// <summary>
    /// Undoes popExtraParts. A new ability that subscribes to something in its start method needs
    /// its stop method called here, or it would still be called after the hero has left. The skin
    /// goes last because the other parts may still use it.
    /// </summary>
    protected override void pushExtraParts(bool dispose)
    {
        stopName();
        stopPower();
        stopAI();
        stopBattle();
        stopTryUseEquipment();
        stopVip();
        stopBattleAds();
        stopResetProperty();
        stopDialogueObj();
        stopTraining();
        stopEquipment();
        stopVanity();
        stopPath();
        stopSticker();
        stopMind();
        stopBless();
        stopBook();
        stopCharge();
        stopCrit();
        base.pushExtraParts(dispose);
        stopSkin();
    }

    protected override void deleteExtraParts()
    {
        heroOnAttackEvent = null;
        heroAttackEvent = null;
        heroBackStartEvent = null;
        heroBackStopEvent = null;
        killEnemyEvent = null;
        triggerStunEvent = null;
        base.deleteExtraParts();
    }

    protected override void deleteNode()
    {
        // heroNode is null until createNode has run, so the event is released only if there is a
        // node.
        if (nodeExist)
            heroNode.changeSaEvent -= HeroNode_ChangeSaEvent;
        base.deleteNode();
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        canShowHurtEft = true;
        updateName();
        dialogueObj?.update(dt);
        updateDaodiAtk(dt);
        chargeObject?.enableUpdate(dt);
    }

    public override void lateUpdate(float dt)
    {
        base.lateUpdate(dt);
        updatePower();
    }

    /// <summary>Does nothing: only the hero's states move him.</summary>
    protected override void startMove()
    {
        base.startMove();
        // Set after the base call, so that it overrides whatever move type was chosen there.
        moveType = UnitMoveType.None;
    }

    /// <summary>Sets the hero's place and first state.</summary>
    private void EnterField()
    {
        hideUIByState = true;
        if (category is HealthUnitCategory.Normal or HealthUnitCategory.Avatar)
        {
            // The main screen shows the health of the player's own hero.
            stateMachine.Reload(StateTypes, State.HeroAwake);
            return;
        }

        hideUIByState = false;
        // Copies appear where their creator put them, or at the origin if config names no place.
        footCenter = config.vector2Value("pos", Vector2.Zero);
        if (sa != null)
        {
            Shade(sa);
            sa.zOrder = -1; // behind all real units
        }

        if (isShadow)
            scaleX = config.floatValue("scaleX");
        // Such a shadow repeats one given strike. popPrepare has already cleared the index, so
        // other copies keep NotFound.
        if (category == HealthUnitCategory.ShadowOnlyAtk)
            fixAtkAniIndex = config.intValue("fixAtkAniIndex");
        moveRate = category == HealthUnitCategory.ShadowOnlyAtk ? 0 : 1;
        // Copies skip HeroAwake and stand ready at once.
        stateMachine.Reload(StateTypes, State.HeroHold);
        FightByHimself();
    }

    /// <summary>Makes a copy of the hero fight automatically, since nobody taps for it.</summary>
    private void FightByHimself()
    {
        // Each category gets its own set of skills. Only Shadow gets a second one, under the
        // Survive tag; a category that is not named here gets none.
        switch (category)
        {
            case HealthUnitCategory.AI or HealthUnitCategory.AIOnlyAtk:
                triggerSkillInterval(nameof(HeroAISkill), Tag.AI);
                break;

            case HealthUnitCategory.Shadow:
                triggerSkillInterval(nameof(HeroShadowSkill), Tag.AI);
                triggerSkillInterval(nameof(HeroSurviveSkill), Tag.Survive);
                break;

            case HealthUnitCategory.ShadowOnlyAtk:
                triggerSkillInterval(nameof(HeroShadowOnlyAtkSkill), Tag.AI);
                break;
        }
    }

    /// <summary>
    /// battleObject holds on to this handler, so stopBattle has to remove it when the hero leaves.
    /// </summary>
    private void startBattle() => battleObject.waveStartEvent += BattleObject_waveStartEvent;

    private void stopBattle() => battleObject.waveStartEvent -= BattleObject_waveStartEvent;

    /// <summary>Plays the entrance animation of skins that have one.</summary>
    private void BattleObject_waveStartEvent()
    {
        // The count is per wave, so it starts again from 0 here.
        equipmentAbility211TriggerCount = 0;
        if (skinIns.type == SkinIns.BodyType)
            enterShowState();
    }

    /// <summary>
    /// chargeObject exists only between startCharge and stopCharge; enableUpdate therefore checks
    /// it for null.
    /// </summary>
    private void startCharge()
    {
        chargeObject = new HeroChargeObject();
        chargeObject.startWithUnit(this);
    }

    private void stopCharge()
    {
        chargeObject?.stop();
        chargeObject = null;
    }
}
