/*
 * Shows either a weapon skill with its progress towards triggering or a weapon ability, depending
 * on which reload was called. Both overloads renew the scope, subscribe to the events that concern
 * the cell and draw the common part through Show. For a skill, reloadView then redraws the
 * progress at each change of the trigger count. A press shows the details of an unlocked power,
 * while a click on a locked skill tells how to unlock it.
 */
using System.Globalization;
using CommonUI;
using EducationUI;

namespace EquipmentSkillUI;

/// <summary>In battle: a skill of the current weapon with the attacks that it still needs, or one of its abilities.</summary>
public sealed partial class BattleEquipmentSkillCellNode
{
    /// <summary>
    /// Each reload sets one of skillIns and ability and clears the other; before the first, both
    /// are null.
    /// </summary>
    public EquipmentSkillIns? skillIns { get; private set; }

    public EquipmentAbilityInstance? ability { get; private set; }

    public Loader iconLoader => node.iconLoader;

    public TextField titleLabel => node.titleLabel;

    public Controller weaponType => node.weaponType;

    public Controller isLocked => node.isLocked;

    public Controller inCooldown => node.inCooldown;

    public void reload(EducationNode educationNode, EquipmentSkillIns skillIns)
    {
        Scope.Renew(educationNode);
        (this.skillIns, ability) = (skillIns, null);
        Scope.Listen(skillIns, it =>
        {
            it.triggerStartEvent += Flash;
            it.changeTriggerNumEvent += reloadView;
        });
        Scope.Listen(skillIns.equipmentIns.instance, it => it.unlockSkillAction += onSkillUnlock);
        Show(skillIns.instance, skillIns.equipmentIns.config);
        node.light.Visible = true;
        reloadView();
    }

    public void reload(EducationNode educationNode, EquipmentAbilityInstance ability)
    {
        Scope.Renew(educationNode);
        (skillIns, this.ability) = (null, ability);
        Scope.Listen(educationNode.battleObject.hero, it => it.abilityTriggerDisplayAction += OnAbilityTriggered);
        Show(ability, ability.instance.config);
        // An ability has no progress to show, so the light is hidden and the text, cooldown and
        // bar are reset, as the cell may have shown a skill before.
        node.light.Visible = false;
        (titleLabel.Text, inCooldown.SelectedIndex, node.Value) = ("", 0, 0);
    }

    public void reloadView()
    {
        // An ability cell has nothing to refresh here.
        if (skillIns == null)
            return;

        // Attacks still needed, not below 0 when the count overshoots. With triggerNum 5 and
        // currentTriggerNum 3, 2 are missing and the bar stands at 40. The divisor is at least 1,
        // so a triggerNum of 0 gives 0 and not a division by zero.
        var missing = Math.Max(skillIns.triggerNum - skillIns.currentTriggerNum, 0);
        inCooldown.SelectedIndex = skillIns.canTrigger ? 0 : 1;
        titleLabel.Text = missing.ToString(CultureInfo.InvariantCulture);
        node.Value = 100.0 * missing / Math.Max(skillIns.triggerNum, 1);
    }

    /// <summary>Starts the unlock animation. The cell looks locked until the skill has flown into it.</summary>
    public void reloadUnLock()
    {
        // Starts only while the data says unlocked and the cell still looks locked, so a cell
        // already drawn as unlocked doesn't play it.
        if (skillIns is { instance.isLock: false } && isLocked.SelectedIndex == 1)
            GuideAnimeManager.Instance.addSkillInsUnlockAnime(skillIns);
    }

    protected override void OnCreated()
    {
        Clicked.Add(onClickAction);
        TouchBegan.Add(onTouchBeginAction);
    }

    private void Show(IEquipmentSkillInstance power, EquipmentConfig weapon)
    {
        // Weapon types count from 1, controller pages from 0.
        weaponType.SelectedIndex = weapon.weaponType - 1;
        iconLoader.Url = power.url;
        isLocked.SelectedIndex = power.isLock ? 1 : 0;
    }

    private void Flash() => ani.Play();

    private void OnAbilityTriggered(EquipmentAbilityInstance triggered)
    {
        // The hero reports triggered abilities through one event, so the cell picks out its own.
        if (triggered == ability)
            Flash();
    }

    private void onSkillUnlock(EquipmentInstance weapon, List<EquipmentSkillInstance> opened)
    {
        // Only the skill overload subscribes this handler, so skillIns is set here.
        if (opened.Contains(skillIns!.instance))
            reloadUnLock();
    }

    private void onClickAction()
    {
        // Goes on only for a locked skill; abilities and unlocked skills show no message.
        if (skillIns is not { instance.isLock: true })
            return;

        Toast.Show(
            "{0}在{1}熟练度达到{2}级时解锁",
            StringConvert.colorString(skillIns.name),
            StringConvert.colorString(skillIns.equipmentIns.instance.name),
            IntConvert.colorString(skillIns.config.unlockLevel));
    }

    private void onTouchBeginAction()
    {
        // The cast gives both sides of ?? a common type. A locked power shows nothing here; for a
        // skill, onClickAction answers instead.
        if (((IEquipmentSkillInstance?)skillIns?.instance ?? ability) is { isLock: false } power)
            SkillDetailInfoNode.ShowSkillDetail(power, ToRoot(Size / 2));
    }
}
