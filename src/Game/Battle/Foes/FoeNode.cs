using EducationUI;

namespace Game.Battle;

/// <summary>The node of a foe: its skeleton, dressed as its configuration says, and its name if it has one.</summary>
public partial class FoeNode : FighterNode
{
    private FoeIns? _foeIns;

    public EducationNode? mainNode { get; private set; }

    public UnitNameNode? nameLabel { get; private set; }

    /// <summary>The number of the foe's skeleton.</summary>
    public int character { get; private set; }

    public FoeIns? foeIns
    {
        get => _foeIns;
        set
        {
            if (_foeIns == value)
                return;

            if (_foeIns != null)
                unloadSa();
            _foeIns = value;
            if (value == null)
                return;

            character = value.foeConfig.basic.character;
            Wear(value.foeConfig.basic.property.NextFigure());
            reloadSa();
        }
    }

    /// <param name="uiNode">The layer for its name.</param>
    public void start(FoeIns foeIns, EducationNode mainNode, UIComponent uiNode)
    {
        this.foeIns = foeIns;
        this.mainNode = mainNode;
        nameLabel = mainNode.popUnitNameNode();
        if (nameLabel == null)
            return;

        uiNode.AddChild(nameLabel);
        nameLabel.SetPivot(0.5f, 1, asAnchor: true);
        var name = foeIns.foeConfig.basic.displayName;
        nameLabel.Visible = !string.IsNullOrEmpty(name);
        if (!nameLabel.Visible)
            return;

        nameLabel.label.Text = LocalizedUtils.StringForKey(name!);
        mainNode.DamageTexts.KeptFree.Add(nameLabel);
    }

    public void stop()
    {
        if (nameLabel != null)
            mainNode?.DamageTexts.KeptFree.Remove(nameLabel);
        mainNode?.pushUnitNameNode(nameLabel);
        nameLabel = null;
        foeIns = null;
        sa?.removeFromParent();
        sa = null; // the next foe may wear it before this node is used again
    }

    /// <summary>Gives the skeleton the size and attachments that the configuration names.</summary>
    public void reloadSa()
    {
        if (foeIns is not { foeConfig: { } config } || sa == null)
            return;

        var s = foeIns.scale * config.basic.scale;
        size = config.basic.size * s;
        sa.setAlpha(1); // the one before may have faded away in it
        sa.scale = s;
        sa.scaleX = -s; // foes are drawn looking to the left
        foreach (var worn in config.spine.slots)
            sa.setAttachment(worn.slot, worn.attachment);
    }

    public void unloadSa()
    {
        foreach (var worn in foeIns?.foeConfig.spine.slots ?? [])
            sa?.setAttachment(worn.slot, null);
    }

    /// <param name="scale">Below 0, the foe faces left.</param>
    public void setDirection(float scale) => scaleX = scale;

    public Vector2 getBody1Pos(UIObject target) => sa.PointOf("body1", target);

    public Vector2 getFootPos(INode targetNode) => sa.PointOf("foot", targetNode);

    public Vector2 getDaodiYunPos(UIObject target) => sa.PointOf("yun", target);

    public Vector2 getJiuhuPos(UIObject target) => sa.PointOf("jiuhuALL", target);

    public float getJiuhuRotation() => sa?.getBoneRotation("jiuhuALL") ?? 0;

    private void Wear(string figure)
    {
        sa?.removeFromParent();
        sa = this.PutFigure(figure, default, SortingLayer.Unit, sorted: true);
    }
}
