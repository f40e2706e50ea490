/*
 * Shows the hero's current and next weapon with the skills and abilities of the current one, and
 * turns a tap into a change of loadout. reload binds the bar to a battle and a hero; from then on
 * events and a per-frame update keep it current until stop. Icons are loaded before skills,
 * because reloadWeaponIcon sets curIns and reloadSkillList reads it. After a tap the two run
 * apart: icons at once, skills when the animation reaches its hook.
 */
using EducationUI;

namespace EquipmentSkillUI;

/// <summary>The battle's bar with the hero's two weapons and the skills of the current one. A tap switches weapons.</summary>
public sealed partial class EquipmentSkillNode
{
    private const string LenderColor = "#ff8800";

    private EducationNode? educationNode;
    private Hero? hero;
    private EquipmentIns? curIns;

    public BattleEquipmentCellNode curEquipNode => weaponNode.curEquipNode;

    public BattleEquipmentCellNode otherEquipNode => weaponNode.otherEquipNode;

    /// <summary>
    /// Relies on the educationNode field, so it can be read only between reload and stop.
    /// </summary>
    private EducationData educationData => educationNode!.mainData;

    public void reload(EducationNode educationNode, Hero hero)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.hero) = (educationNode, hero);
        Scope.Listen(educationData, it =>
        {
            it.changeSuitAction += onToggleWeapon;
            it.equipEquipmentToSuitAction += OnSuitChanged;
            it.unequipEquipmentFromSuitAction += OnSuitChanged;
        });
        Scope.Listen(educationNode.battleObject, it => it.changeBattleModeEvent += reloadView);
        Scope.Listen(hero, it =>
        {
            it.beginTryUseEquipmentAction += reloadView;
            it.endTryUseEquipmentAction += reloadView;
            it.changeWeaponTargetInsAction += _ => reloadView();
        });
        Scope.EveryFrame(_ => update());
        reloadView();
    }

    public void stop()
    {
        // The frame callback reads hero without a null check, so the scope is cleared before the
        // fields. The click handler is not in the scope; there the null hero ends the call early.
        Scope.Clear();
        (educationNode, hero, curIns) = (null, null, null);
    }

    public void reloadView()
    {
        reloadWeaponIcon();
        reloadSkillList();
        curEquipNode.titleLabel.Visible = hero!.tryUseType != TryUseType.Suit;
    }

    protected override void OnCreated()
    {
        clickArea.Clicked.Add(onClickAction);
        exchangeAni.SetHook("changeSkill", reloadSkillList);
    }

    private void reloadWeaponIcon()
    {
        var curInstance = hero!.curWeaponData;
        // A next weapon is offered only while nothing is on trial, so during a trial the count is
        // 1 at most. A stage that forbids switching also lowers a count of 2 to 1.
        var otherInstance = hero.tryUseType == TryUseType.None ? hero.ins.data.suitData?.next?.weapon : null;
        curIns = curInstance?.ins;
        var count = otherInstance != null ? 2 : curInstance != null ? 1 : 0;
        if (educationNode!.battleObject.stageObj is { canToggleWeapon: false })
            count = Math.Min(count, 1);
        weaponCount.SelectedIndex = count;
        curEquipNode.reload(curInstance);
        otherEquipNode.reload(otherInstance);
    }

    private void reloadSkillList()
    {
        var source = curIns?.targetIns ?? curIns;
        var (skillInsList, abilityList) = (source?.activeSkillList ?? [], source?.instance.abilitys ?? []);
        var count = skillInsList.Count + abilityList.Count;
        // Skills come first, then abilities: with 2 skills and 1 ability, place 2 shows
        // abilityList[0].
        skillList.Fill(Enumerable.Range(0, count), (BattleEquipmentSkillCellNode cell, int place) =>
        {
            if (place < skillInsList.Count)
                cell.reload(educationNode!, skillInsList[place]);
            else
                cell.reload(educationNode!, abilityList[place - skillInsList.Count]);
        });
        // Without a weapon the list was filled with nothing above, and the page and scale stay as
        // they were.
        if (source == null)
            return;

        skillCount.SelectedPage = count < 4 ? "three" : "four";
        FitSkillList(count);
    }

    /// <summary>Scales the skills down if there are more than fit into the bar.</summary>
    private void FitSkillList(int count)
    {
        skillList.LayoutNow();
        var end = skillList.GetItem(count - 1) is { } last ? last.Position.X + last.Width : 0;
        // Dividing by the larger of the two keeps the scale from going above 1: a width of 300
        // with items ending at 400 gives 0.75.
        skillList.Scale = new(skillList.Width / Math.Max(end, skillList.Width));
    }

    private void update()
    {
        if (hero!.tryUseType == TryUseType.Suit)
        {
            var lender = StringConvert.colorString(Markup.Escape(hero.tryUseSuitUserName ?? ""), LenderColor);
            suitLabel.Text = LocalizedUtils.Format("正在借用{0}的装备，剩余{1}/5关", lender, hero.tryUseWaveRemainCount);
        }
        else if (suitLabel.Text is { Length: > 0 })
            suitLabel.Text = "";

        otherEquipNode.Value = hero.canToggle ? 0 : hero.toggleProgress * 100;
        curEquipNode.update();
        otherEquipNode.update();
    }

    private void onClickAction()
    {
        // Posted before the checks, so the notification goes out even for a tap that switches
        // nothing.
        GuideDataHandler.PostNotification("ClickToggleWeaponBtnNotification");
        if (hero is not { canToggle: true } || exchangeAni.Playing || !educationNode!.battleObject.stageObj.canToggleWeapon)
            return;

        educationData.setSuit(educationData.heroData, educationData.heroData.suitData?.next, manual: true);
    }

    private void onToggleWeapon(HeroSuitData? before, HeroSuitData? now, bool manual)
    {
        if (!manual)
        {
            reloadView();
            return;
        }

        reloadWeaponIcon();
        exchangeAni.Play();
    }

    private void OnSuitChanged(HeroSuitData suit, EquipmentInstance instance) => reloadView();
}
