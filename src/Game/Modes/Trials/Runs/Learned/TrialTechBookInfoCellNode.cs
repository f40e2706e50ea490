/*
 * Fills one cell with a pick of the run; each reload maps its type of data to the same fields
 * through Show, and only abilities bring a level text.
 */
namespace TrialUI;

/// <summary>A book, an ability or a buff that was chosen in this run.</summary>
public partial class TrialTechBookInfoCellNode
{
    public void reload(TechData techData) => Show(techData.name, techData.IconUrl, null, techData.maxLevelActualDesc);

    public void reload(AbilityData abilityData) =>
        Show(abilityData.name, abilityData.IconUrl, abilityData.levelProgress, abilityData.maxLevelActualDesc);

    public void reload(BuffData buffData) => Show(buffData.name, buffData.IconUrl, null, buffData.desc);

    /// <summary>
    /// A null level hides the label and also empties it, so a reused cell keeps no old text.
    /// </summary>
    private void Show(string name, string icon, string? level, string desc) =>
        (titleLabel.Text, iconNode.Url, levelLabel.Visible, levelLabel.Text, descLabel.Text) =
            (name, icon, level != null, level ?? "", desc);
}
