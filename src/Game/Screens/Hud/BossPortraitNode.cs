using System.Globalization;

namespace EducationUI;

/// <summary>A chief's head in a disc.</summary>
public partial class BossPortraitNode
{
    /// <param name="number">Of his picture; 0 for a wave without one.</param>
    public void ShowBoss(int number) =>
        Icon = number == 0 ? "" : string.Create(CultureInfo.InvariantCulture, $"ui://EducationUI/bossIcon{number}");
}
