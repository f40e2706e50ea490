namespace TrialUI;

/// <summary>A book or an ability that the hero has picked in this run.</summary>
public partial class TrialTechBookInfoCellNode
{
    public void reload(TechData techData) => Show(techData.name, null, techData.maxLevelActualDesc);

    public void reload(AbilityData abilityData) => Show(abilityData.name, abilityData.levelProgress, abilityData.maxLevelActualDesc);

    private void Show(string name, string? level, string desc) =>
        (titleLabel.Text, levelLabel.Visible, levelLabel.Text, descLabel.Text) = (name, level != null, level ?? "", desc);
}
