/*
 * Draws a title's plate and words. reloadTitle shows any given title once, while reload also
 * listens to the hub and draws again whenever the worn title changes.
 */
using EducationUI;

namespace TitleCommonUI;

/// <summary>A title on its plate; empty without a title.</summary>
public partial class TitleNode
{
    private const float OutlineWidth = 3;

    /// <summary>Shows the title that the player wears, and follows its changes.</summary>
    public void reload(EducationNode educationNode)
    {
        var hub = educationNode.mainData;
        Scope.Renew(educationNode);
        Scope.Listen(hub, it => it.changeTitleEvent += onTitleChange);
        onTitleChange();

        // Reads curTitle at each call, so the event needs no argument.
        void onTitleChange() => reloadTitle(hub.playerData.curTitle);
    }

    public void reloadTitle(PlayerTitleData? titleData)
    {
        // Without a title only this switch changes; the former plate and words stay set beneath
        // it.
        isEmpty.SelectedIndex = titleData == null ? 1 : 0;
        if (titleData?.config is not { } config)
            return;

        // The still plate wins if a title has both numbers.
        if (config.bgId != IC.NotFound)
        {
            (page.SelectedPage, bgLoader.Url) = ("normal", config.bgUrl);
        }
        else if (config.saId != IC.NotFound)
        {
            page.SelectedPage = "spine";
            SkeletonAnimation_Init.getSkeletonAnimationGGraph(config.saName, eftGraph)?.setAnimation("ui1", true);
        }

        var words = LocalizedUtils.StringForKey(config.title);
        titleLabel.Text = config.color == null ? words : $"[color={config.color}]{words}[/color]";
        // The width goes back to 0 because the node may have shown an outlined title before.
        titleLabel.OutlineWidth = config.strokeColor == null ? 0 : OutlineWidth;
        if (config.strokeColor != null)
            titleLabel.OutlineColor = Color.Parse(config.strokeColor);
    }
}
