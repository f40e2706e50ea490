using Engine.Collision;

namespace Game.Battle;

/// <summary>The visible part of a bullet: a figure, a picture, or nothing.</summary>
public partial class BulletNode : UnitContactNode, IContactStayListener
{
    public BulletConfig? config { get; private set; }

    public SkeletonAnimation? sa { get; private set; }

    public CCSprite? iconNode { get; private set; }

    /// <summary>The bullet's figure or picture.</summary>
    public CCNode? displayNode { get; private set; }

    /// <param name="zLayer">One of <see cref="SortingLayer"/>.</param>
    /// <param name="saKey">The key of the figure.</param>
    /// <param name="iconId">The picture of bullets without a figure; 0 for none.</param>
    public void start(BulletConfig config, string zLayer, string? saKey, int iconId = IC.NotFound, float scale = 1)
    {
        this.config = config;
        var s = config.scale * scale;
        if (!string.IsNullOrEmpty(saKey))
        {
            sa = SkeletonAnimation_Init.getSkeletonAnimation(saKey, s);
            Show(sa, zLayer, config.size * s);
        }
        else if (iconId > 0)
        {
            iconNode = CCSprite.sprite($"ui://EducationOtherUI/BulletIcon{iconId}");
            iconNode.scale = s;
            Show(iconNode, zLayer, iconNode.size * s);
        }

        displayNode?.visible = config.visible;
    }

    public void stop()
    {
        displayNode?.removeFromParent();
        displayNode = null;
        sa = null;
        iconNode = null;
        size = Vector2.Zero;
    }

    public void OnContactStay(Contact contact) => unit?.StayContact(contact);

    private void Show(CCNode? display, string zLayer, Vector2 size)
    {
        if (display == null)
            return;

        addChild(display);
        display.zLayer = zLayer;
        display.zOrder = 0;
        displayNode = display;
        this.size = size;
    }
}
