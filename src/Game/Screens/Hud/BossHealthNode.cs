namespace EducationUI;

/// <summary>The bar above the field in stages with a boss or a time limit.</summary>
public partial class BossHealthNode
{
    /// <summary>Seconds for which lost health is still shown in a pale colour.</summary>
    private const float PaleFor = 2 / 3f;

    private const float LostWithin = 1 / 6f;

    private int shownTenths = -1;

    /// <param name="icon">The number of the portrait.</param>
    public void Introduce(string? name, int icon)
    {
        healthBar.nameLabel.Text = LocalizedUtils.StringForKey(name);
        portraitNode.ShowBoss(icon);
        timePage.SelectedIndex = 0;
        angryPage.SelectedPage = "normal";
    }

    /// <param name="boss">The name of the fallen boss whose helpers fight on.</param>
    public void IntroduceHelpers(string? boss)
    {
        healthBar.nameLabel.Text = LocalizedUtils.Format("{0}的余党", LocalizedUtils.StringForKey(boss));
        angryPage.SelectedPage = "normal";
    }

    public void ShowHealth(double health, double total, bool animated)
    {
        healthBar.titleLabel.Text = $"{ObjectConvert.toMPString(health)}/{ObjectConvert.toMPString(total)}";
        healthBar.Max = healthBar.bgBar.Max = total;
        if (animated)
        {
            healthBar.AnimateTo(health, LostWithin, Ease.InOutSine);
            healthBar.bgBar.AnimateTo(health, PaleFor, Ease.InOutSine);
        }
        else
        {
            healthBar.Value = healthBar.bgBar.Value = health;
        }
    }

    public void ShowTime(float left, float limit)
    {
        left = Math.Max(left, 0);
        timeNode.Max = 100;
        timeNode.Value = limit > 0 ? Math.Min(left / limit, 1) * 100 : 0;
        var tenths = (int)MathF.Round(left * 10);
        if (tenths == shownTenths)
            return;

        shownTenths = tenths;
        timeLabel.Text = LocalizedUtils.Format("{0:0.0}秒", left);
    }

    /// <param name="seconds">Seconds until the rage begins.</param>
    public void ShowRageIn(float seconds)
    {
        if (angryPage.SelectedPage == "normal")
            angryPage.SelectedPage = "cooldown";
        else if (angryPage.SelectedPage == "cooldown")
            rageLabel.Text = seconds >= 0
                ? LocalizedUtils.Format("{0}s后狂暴", (int)MathF.Ceiling(seconds))
                : LocalizedUtils.StringForKey("即将狂暴");
    }

    public void ShowRage()
    {
        angryPage.SelectedPage = "complete";
        rageLabel.Text = LocalizedUtils.StringForKey("狂暴中");
    }
}
