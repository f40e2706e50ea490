/*
 * Takes a hit on a foe from the loss of health to its death. hurt lets the base class change the
 * health, measures the loss, reports it to the battle, shows the number, pays gold and passes the
 * loss of some avatars on to their main foe. Effects and sound follow, and triggerHurt comes last
 * because it may end the foe and count the kill. startHurt and stopHurt frame all this: they
 * attach the hurt handler and create or remove the coin animation.
 */
namespace Game.Battle;

/// <summary>What follows a hit on a foe: damage numbers, gold, sounds, and the foe's death.</summary>
public partial class Foe
{
    /// <summary>
    /// Multiplies the size that ShowDamage chose: in the "pvp" trial a critical number is drawn at
    /// 0.8 * 0.7 = 0.56.
    /// </summary>
    private const float CritScale = 0.7f;

    /// <summary>
    /// Trials whose damage numbers show <see cref="UnitHurtParameters.originRealChange"/>, the damage before others changed it.
    /// </summary>
    private static readonly string[] OriginTrials = ["trialHD", "swordChipTrial", "fistChipTrial", "stickChipTrial", "bladeChipTrial"];

    /// <summary>
    /// Null outside trials. ChangeOf then uses realChange, and ShowDamage the full size.
    /// </summary>
    private string? TrialKey => (battleObject.chapterData as TrialData)?.dataRoot.trialKey;

    /// <summary>The animation of coins that fly out of the foe.</summary>
    public SkeletonAnimation? goldSa { get; private set; }

    /// <summary>Speeds and times of the hit that launched the foe, pushed it back or holds it.</summary>
    public BuffEffectConfig? negativeConfig { get; private set; }

    public override UnitHurtParameters hurt(UnitHurtParameters parameters)
    {
        // A foe that has already ended ignores further hits, including those passed on by its
        // avatars, so its death isn't handled here twice.
        if (!active)
            return parameters;

        // Read from healthUnit, because the health that a hit lowers may belong to the main foe.
        var before = healthUnit.healthIns.currentHealth;
        base.hurt(parameters);
        // Measured from the health itself, not taken from the parameters. It is negative when the
        // foe was healed.
        var lost = before - healthUnit.healthIns.currentHealth;
        showObj?.show();
        if (healthUnit is Foe healthFoe)
            battleObject.triggerFoeChangeHealth(healthFoe, this, lost, parameters.realChange, parameters.originRealChange);
        if (parameters.isDamage)
        {
            ShowDamage(parameters);
            DropGold(parameters, before);
        }

        // These avatars have their own health, so the main foe gets the same change as a separate
        // hit: a loss of 40 sends -40, a heal of 10 sends +10. currentUnit names the avatar, which
        // DropGold needs.
        if (avatarType == FoeAvatarType.Avatar && mainFoe != null
            && avatarHealthType is FoeAvatarHealthType.HealthClear or FoeAvatarHealthType.HealthSplit)
            new UnitHurtParameters { targetUnit = mainFoe, currentUnit = this, change = -lost }.hurt();

        // A heal has no hurt effect or hit sound, and can't lead to a death.
        if (parameters.isHeal)
            return parameters;

        if (parameters.isDodging)
            damageTextObject.addText(LocalizedUtils.StringForKey("我闪!"), DamageTextType.foeDodge, DamageAnimeType.show, timeScale: 1.5f);
        else
            triggerHurtEffect(parameters);
        PlayHitSound(parameters);
        triggerHurt(parameters);
        return parameters;
    }

    /// <summary>Also tells the stage: otherwise its bar would be empty, and its clock would stop, before the foe is beaten.</summary>
    public override void cure(double count, bool anim = true)
    {
        // The difference is before minus after, as in hurt, so a cure from 50 to 80 is reported as
        // -30.
        var before = healthIns.currentHealth;
        base.cure(count, anim);
        battleObject.triggerFoeChangeHealth(this, this, before - healthIns.currentHealth, 0, 0);
    }

    /// <summary>Called after every hit. If it killed the foe, the foe ends, and with it those who die with it.</summary>
    public virtual void triggerHurt(UnitHurtParameters parameters)
    {
        // If the hero's triggerNegative returns true, the method ends here, before the check for
        // death.
        if (parameters is { triggerNegative: true, sourceUnit: Hero hero } && hero.triggerNegative(this))
            return;
        if (active)
            return;

        // Comes before the foe changes its state: AvatarDied clears mainFoe, which
        // TriggerAvatarDeaths needs to find the main foe of a dead avatar.
        TriggerAvatarDeaths();
        enterDeactiveState();
        if (group == UnitGroup.Foe)
            CountKill(parameters);
    }

    /// <summary>
    /// Keeps only the latest config: a new one replaces the one before.
    /// </summary>
    public virtual void addNegative(BuffEffectConfig config) => negativeConfig = config;

    /// <summary>The harder a critical hit, the larger its number.</summary>
    public void triggerCritDamageDisplay(UnitHurtParameters parameters, float unitScaleX, float sc, float alpha)
    {
        if (!parameters.critical)
            return;

        // The limits themselves belong to the lower step: a rate of 19 gives critical1, while 4,
        // or no critData, gives critical. Damage over time takes the type dotCrit below but keeps
        // the animation chosen here.
        var (type, anime) = (parameters.critData?.critDamageRate ?? 0) switch
        {
            > 19 => (DamageTextType.critical2, DamageAnimeType.strongCrit),
            > 4 => (DamageTextType.critical1, DamageAnimeType.crit),
            _ => (DamageTextType.critical, DamageAnimeType.skill),
        };
        damageTextObject.addRandomOffsetText(
            TextOf(parameters), parameters.dot ? DamageTextType.dotCrit : type, anime, DamageIconType.crit, unitScaleX,
            scale: sc * CritScale, alpha: alpha);
    }

    private void ShowDamage(UnitHurtParameters parameters)
    {
        if (ins.ignoreDamageText || !parameters.triggerText || ChangeOf(parameters) == 0) // a hit that took nothing has no number
            return;

        // 1 if the source stands at a greater X than the foe, otherwise -1, also when both are
        // equal. Without a source that has a node, the foe's own scaleX decides.
        var from = parameters.sourceUnit is { nodeExist: true } source ? source.footCenter.X > footCenter.X ? 1 : -1 : scaleX;
        var (size, alpha) = TrialKey switch { "pvp" => (0.8f, 1f), "trialHD" => (0.5f, 0.75f), _ => (1f, 1f) };
        // Comes in addition to the number chosen below, not instead of it.
        if (parameters.isHurtSource(UnitHurtSource.JQYB))
            Add(DamageTextType.sign, DamageAnimeType.skill);

        // The first match wins. A Seckill hit shows its word in place of the number, even when it
        // is critical.
        if (parameters.isHurtSource(UnitHurtSource.WeaponSkill))
            AddOrCrit(DamageTextType.skill, DamageAnimeType.skill);
        else if (parameters.isHurtSource(UnitHurtSource.Seckill))
            Add(DamageTextType.critical, DamageAnimeType.skill, LocalizedUtils.StringForKey("秒杀!"));
        else
            AddOrCrit(parameters.dot ? DamageTextType.dot : DamageTextType.normal, DamageAnimeType.normal);

        void AddOrCrit(DamageTextType type, DamageAnimeType anime)
        {
            if (parameters.critical)
                triggerCritDamageDisplay(parameters, from, size, alpha);
            else
                damageTextObject.addHit(ChangeOf(parameters), type, anime, from, size, alpha);
        }

        void Add(DamageTextType type, DamageAnimeType anime, string? text = null) => damageTextObject.addRandomOffsetText(
            text ?? TextOf(parameters), type, anime, unitScaleX: from, scale: size, alpha: alpha);
    }

    /// <summary>
    /// Also decides whether there is a number at all, since ShowDamage skips a hit for which this
    /// is 0.
    /// </summary>
    private double ChangeOf(UnitHurtParameters parameters) =>
        OriginTrials.Contains(TrialKey) ? parameters.originRealChange : parameters.realChange;

    private string TextOf(UnitHurtParameters parameters) => ObjectConvert.toMPNString(ChangeOf(parameters));

    /// <summary>Some foes drop gold with each hit, in proportion to the health that they lose.</summary>
    private void DropGold(UnitHurtParameters parameters, double before)
    {
        var gold = ins.foeConfig.hurt.gold;
        // A split avatar pays nothing itself: its loss reaches the main foe as a second hit, which
        // pays. Otherwise the same loss would be paid twice.
        if (gold <= 0 || isSplitAvatar)
            return;

        // With a maxHealth of 1000 and gold of 50, a fall from 800 to 700 is a share of 0.1 and
        // gives 5 gold.
        var share = (before - healthIns.currentHealth) / ins.maxHealth;
        // For a loss passed on by a split avatar, the gold is collected from that avatar, not from
        // the main foe.
        battleObject.collectGold(isSplitMain && parameters.currentUnit is Foe part ? part : this, share * gold);
    }

    private static void PlayHitSound(UnitHurtParameters parameters)
    {
        // Only hits by a Hero of the group Hero are heard here. A Hero object that fights in
        // another group stays silent.
        if (!parameters.triggerSound || parameters.sourceUnit is not Hero { group: UnitGroup.Hero } hero)
            return;

        if (hero.hasSword)
        {
            GameSoundManager.playSFX("HitBySwordAndKnife", 1);
            return;
        }

        GameSoundManager.playSFX("HeroAttackOverlay", 1);
        GameSoundManager.playSFX("Hit", 1);
    }

    private void CountKill(UnitHurtParameters parameters)
    {
        // The kill goes to the battle's hero, whoever dealt the hit; only the book comes from the
        // hit.
        var kill = battleObject.hero.getTaskParameters();
        kill.book = parameters.bookSource;
        if (isBoss)
            mainData.statJBBOSS(kill);
        else
            mainData.statJSXG(kill);
        // Counted on top of the boss or normal kill above.
        if (battleObject.autoAttacking)
            mainData.statZZGJSG(kill);
    }

    private void startHurt()
    {
        hurtEvent += foe_hurtEvent;
        // goldSa stays null for foes that show coins neither when hurt nor at death, so its users
        // must check for null.
        if (!ins.foeConfig.hurt.dropGoldAnime && !ins.foeConfig.death.dropGoldAnime)
            return;

        goldSa = node.PutFigure("eft_impact_6", default, SortingLayer.UnitEffect, scale: sa?.scaleY ?? 1);
        // Hidden until an animation is played on it.
        goldSa?.visible = false;
    }

    private void stopHurt()
    {
        hurtEvent -= foe_hurtEvent;
        goldSa?.removeFromParent();
        goldSa = null;
    }

    private void foe_hurtEvent(UnitHurtParameters parameters)
    {
        // The config is checked again because goldSa may exist only for the foe's death.
        if (ins.foeConfig.hurt.dropGoldAnime)
            goldSa?.runHideActionByAnimationAsINode("hurt", show: true);
    }
}
