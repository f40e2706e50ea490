using EducationUI;

namespace HDCommonUI;

/// <summary>The head of an event: banner, title, slogan, countdown, rules and points. A window of another shape may use it too.</summary>
public sealed partial class HDBannerNode
{
    private const float LowHeight = 300;
    public const string SystemRules = "系统规则";

    public void Lower() => (shape.SelectedPage, Height) = ("low", LowHeight);

    /// <param name="rules">
    /// Source text, as is its title. Null hides the button; a window that shows it again also sets what it does.
    /// </param>
    /// <param name="pointText">Returns the text of the counter, for an <see cref="IPointEvent"/>.</param>
    public void reload(EducationNode educationNode, IHDData hdData, string? rules, Func<string> pointText, string rulesTitle = SystemRules)
    {
        Scope.Renew(educationNode);
        bannerLoader.Url = hdData.appearance.bannerUrl;
        titleLabel.Text = LocalizedUtils.StringForKey(hdData.name);
        sloganLabel.Text = LocalizedUtils.StringForKey(hdData.appearance.slogan);
        Scope.EverySecond(() => timeLabel.Text = hdData.openData is { remainTime: > 0 and var left }
            ? LocalizedUtils.Format("距离结束剩余：[color=#ff9f40]{0}[/color]", DateTimeFormatter.Default2Unit.GetFormatString(left))
            : LocalizedUtils.StringForKey("活动已结束")); // some windows stay open

        infoBtn.Visible = rules != null;
        if (rules != null)
            Scope.On(infoBtn.Clicked, () => ShowRules(rules, rulesTitle));

        pointLabel.Visible = hdData is IPointEvent { resourceType: > 0 };
        if (hdData is not IPointEvent { resourceType: > 0 } points)
            return;

        pointLabel.Icon = Resource.getResourceIcon(points.resourceType);
        pointLabel.Text = pointText();
        var counted = points.hdPoint;
        Scope.Listen(points, it => it.changeCountAction += _ =>
        {
            var gained = points.hdPoint > counted;
            counted = points.hdPoint;
            if (gained)
                Scope.After(EducationNode.FlightTime, CountGain); // it is on its way to the counter
            else
                pointLabel.Text = pointText();
        });

        void CountGain()
        {
            pointLabel.Text = pointText();
            gainAni.Play();
        }
    }

    /// <summary>Both parameters are source texts.</summary>
    public static void ShowRules(string? rules, string title = SystemRules) => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(LocalizedUtils.StringForKey(title), LocalizedUtils.StringForKey(rules), SimpleAlertWindowType.NoBtn)
        {
            alignType = Align.Start,
        });
}
