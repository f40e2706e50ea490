namespace Game.Battle;

/// <summary>How the hero is hurt, dies and is revived.</summary>
public partial class Hero
{
    /// <summary>Those that are renewed in each wave.</summary>
    public List<WaveShield> shields { get; } = [];

    /// <summary>False after the first hit of a frame, so that several hits show one effect.</summary>
    private bool canShowHurtEft = true;

    /// <summary>Called when the hero dies.</summary>
    public Action? enterDeathAction { get; set; }

    public override UnitHurtParameters hurt(UnitHurtParameters parameters)
    {
        if (!battleObject.isProgress || !active || (parameters.change < 0 && !battleObject.stageObj.HasOpponents))
            return parameters;

        base.hurt(parameters);
        if (parameters.isHeal)
        {
            triggerHealEffect(parameters);
            return parameters;
        }

        if (parameters.isHurt)
            ShowDamage(parameters);
        if (parameters.isDodging)
        {
            damageTextObject.addText(LocalizedUtils.StringForKey("我闪!"), DamageTextType.heal, timeScale: 1.5f);
        }
        else if (canShowHurtEft)
        {
            triggerHurtEffect(parameters);
            canShowHurtEft = false;
        }

        if (!active)
            triggerDeath();
        else if (!parameters.isHurt)
            return parameters;
        else if (parameters.triggerSound)
            GameSoundManager.playSFX("Hit", 0.6f);

        battleObject.recordHeroParameters();
        return parameters;
    }

    public void triggerHealEffect(UnitHurtParameters parameters) => ShowEffect(nameof(UnitHealSkill), parameters);

    public void triggerHurtEffect(UnitHurtParameters parameters) => ShowEffect(nameof(UnitHurtSkill), parameters);

    public void triggerDeath()
    {
        if (isNormal)
            battleObject.triggerHeroDeath();
        dialogueObj?.Hush(); // a line that waits, such as that he feels ever better
        enterDeathState();
    }

    /// <summary>Makes the hero invincible for a moment after a revival.</summary>
    public void triggerReviveSkill() => triggerSkillInterval(nameof(HeroReviveSkill), Tag.Revive);

    public override void triggerDodge(UnitHurtParameters parameters, DodgeData dodge)
    {
        base.triggerDodge(parameters, dodge);
        mainData.statCGSB(getTaskParameters());
    }

    /// <summary>Parameters for tasks that count what the hero does in battle.</summary>
    public TaskParameters getTaskParameters() => new()
    {
        weaponType = curWeaponData?.config.weaponType ?? IC.NotFound,
        stage = mainData.chapterData?.maxStage ?? 0,
        trial = (int)battleObject.chapterMode,
    };

    /// <summary>Restores the hero from a saved run.</summary>
    public void reloadByRecord(RecordHeroData recordHeroData)
    {
        if (!recordHeroData.needLoadByRecord)
            return;

        ins.reloadByRecord(recordHeroData);
        foreach (var chosen in ins.techParams)
        {
            if (mainData.getTechData(chosen.id) is { } tech)
                battleObject.stageObj.addTech(tech, loadByRecord: true);
        }

        // Comes last, because the restored abilities may have changed the maximum health.
        ins.reloadHealthByRecord(recordHeroData);
    }

    private void startCrit()
    {
        setPropertyBaseValue(BattleProperty.CritChance, heroConfig.crit.chance);
        setPropertyBaseValue(BattleProperty.CritDamageRate, heroConfig.crit.damage);
        hurtAddCriticalAction += hurtAddCritical;
    }

    private void stopCrit() => hurtAddCriticalAction -= hurtAddCritical;

    private void hurtAddCritical(UnitHurtParameters parameters) => mainData.statCFBJ(getTaskParameters());

    private void ShowDamage(UnitHurtParameters parameters)
    {
        var side = parameters.sourceUnit is { } source ? source.footCenter.X > footCenter.X ? 1 : -1 : scaleX;
        var text = parameters.realAttackString();
        if (parameters.critical)
            text = LocalizedUtils.StringForKey("暴击") + text;
        damageTextObject.addRandomOffsetText(text, DamageTextType.hurt, DamageAnimeType.normal, unitScaleX: side);
    }

    private void ShowEffect(string skill, UnitHurtParameters hit)
    {
        if (!IsMute)
            triggerSkillInterval(skill, Tag.Display, parameters: new() { ["parameters"] = hit });
    }
}
