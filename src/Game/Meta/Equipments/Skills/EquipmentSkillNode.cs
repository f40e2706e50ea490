using EducationUI;

namespace EquipmentSkillUI;

/// <summary>The weapons that the hero has at hand in battle. A tap changes to the other one.</summary>
// TODO: equipment screens - the weapon's skills in skillList, with what each still needs
public sealed partial class EquipmentSkillNode
{
    private EducationNode? educationNode;
    private Hero? hero;
    private bool inAni;

    public BattleEquipmentCellNode curEquipNode => weaponNode.curEquipNode;

    public BattleEquipmentCellNode otherEquipNode => weaponNode.otherEquipNode;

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
        Scope.Listen(hero, it => it.beginTryUseEquipmentAction += reloadView);
        Scope.Listen(hero, it => it.endTryUseEquipmentAction += reloadView);
        Scope.EveryFrame(_ => update());
        reloadView();
    }

    public void stop()
    {
        Scope.Clear();
        (educationNode, hero) = (null, null);
    }

    public void reloadView()
    {
        var current = hero!.curWeaponData;
        var other = hero.tryUseType == TryUseType.None ? hero.ins.data.suitData?.next?.weapon : null;
        var count = other != null ? 2 : current != null ? 1 : 0;
        if (educationNode!.battleObject.stageObj is { canToggleWeapon: false })
            count = Math.Min(count, 1);
        weaponCount.SelectedIndex = count;
        curEquipNode.reload(current);
        otherEquipNode.reload(other);
    }

    protected override void OnCreated()
    {
        clickArea.Clicked.Add(onClickAction);
        lockedArea.Clicked.Add(() => educationNode?.onClickLockBtn());
    }

    private void update()
    {
        otherEquipNode.Value = hero!.canToggle ? 0 : hero.toggleProgress * 100;
        curEquipNode.update();
        otherEquipNode.update();
    }

    private void onClickAction()
    {
        GuideDataHandler.PostNotification("ClickToggleWeaponBtnNotification");
        if (hero is not { canToggle: true } || inAni || !educationNode!.battleObject.stageObj.canToggleWeapon)
            return;

        educationData.setSuit(educationData.heroData, educationData.heroData.suitData?.next, manual: true);
    }

    private void onToggleWeapon(HeroSuitData? before, HeroSuitData? now, bool manual)
    {
        reloadView();
        if (!manual)
            return;

        inAni = true;
        exchangeAni.Play(() => inAni = false);
    }

    private void OnSuitChanged(HeroSuitData suit, EquipmentInstance instance) => reloadView();
}
