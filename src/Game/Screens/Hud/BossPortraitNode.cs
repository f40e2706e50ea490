using System.Globalization;

namespace EducationUI;

/// <summary>A chief's head in a disc.</summary>
public partial class BossPortraitNode
{
    /// <param name="number">Of his picture.</param>
    public void ShowBoss(int number) => Icon = string.Create(CultureInfo.InvariantCulture, $"ui://EducationUI/bossIcon{number}");
}
