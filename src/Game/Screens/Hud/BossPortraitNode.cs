using System.Globalization;

namespace EducationUI;

public partial class BossPortraitNode
{
    /// <param name="number">Number of the picture; 0 for a wave without one.</param>
    public void ShowBoss(int number) =>
        Icon = number == 0 ? "" : string.Create(CultureInfo.InvariantCulture, $"ui://EducationUI/bossIcon{number}");
}
