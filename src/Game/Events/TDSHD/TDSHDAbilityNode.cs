using EducationUI;

namespace TDSHDUI;

/// <summary>
/// The manuals on the dummies: abilities that the player can learn and upgrade for the battle gold from the trial.
/// </summary>
public sealed partial class TDSHDAbilityNode : EventPage<TDSHDData>
{
    protected override void Show()
    {
        list.Fill(educationData.ManualsOf(Event), (TDSHDAbilityCellNode cell, (AbilityData Manual, AbilityData? Root) one) =>
            cell.reload(educationNode, one.Manual, one.Root));
        Scope.BindResource(Resource.BattleGold, () =>
            remainPointLabel.Text = $"x{ObjectConvert.toMPLString(educationData.resourceShowCount(Resource.BattleGold))}");
    }
}

/// <summary>One ability. An ability that only improves another one stays locked until that one is learned.</summary>
public sealed partial class TDSHDAbilityCellNode
{
    private EducationNode educationNode = null!;
    private AbilityData abilityData = null!;

    /// <summary>The ability that must be learned first; null for most.</summary>
    private AbilityData? root;

    private bool CanPay => educationNode.mainData.resourceShowCount(Resource.BattleGold) >= abilityData.cost;

    public void reload(EducationNode educationNode, AbilityData abilityData, AbilityData? root)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.abilityData, this.root) = (educationNode, abilityData, root);
        abilityNode.Url = abilityData.IconUrl;
        quality.SelectedIndex = abilityData.config.quality;
        Scope.Listen(abilityData, it => it.updateUIEvent += _ => reloadView());
        if (root != null)
            Scope.Listen(root, it => it.updateUIEvent += _ => reloadView());
        Scope.On(btn.Clicked, Buy);
        reloadView();
        Scope.BindResource(Resource.BattleGold, () => isEnough.SelectedIndex = CanPay ? 1 : 0);
    }

    private void reloadView()
    {
        var isLearned = abilityData.status >= AbilityStatus.Gain;
        status.SelectedPage = root is { status: < AbilityStatus.Gain } ? "lock" : abilityData.status == AbilityStatus.MaxLevel ? "max" : "open";
        nameLabel.Text = abilityData.name;
        levelLabel.Text = isLearned ? abilityData.levelProgress : "";
        descLabel.Text = status.SelectedPage switch
        {
            "lock" => LocalizedUtils.Format("先学会{0}", root!.name),
            "max" => abilityData.maxLevelActualDesc,
            _ => isLearned ? abilityData.actualDesc : abilityData.unlockActualDesc,
        };
        titleLabel.Text = LocalizedUtils.StringForKey(isLearned ? "升级" : "学习");
        btn.Text = ObjectConvert.toMPLString(abilityData.cost);
        isEnough.SelectedIndex = CanPay ? 1 : 0;
    }

    private void Buy()
    {
        if (CanPay)
            educationNode.mainData.StudyManual(abilityData);
        else
            educationNode.ResourceNotEnough(Resource.BattleGold);
    }
}
