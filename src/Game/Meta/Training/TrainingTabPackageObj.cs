using TrainingUI;

namespace Game.Meta;

/// <summary>The main screen's page for training and books.</summary>
public sealed class TrainingTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TrainingUI";

    public TrainingAdapterNode adapterNode => (TrainingAdapterNode)preLoadNode()!;

    public override void show()
    {
        base.show();
        adapterNode.isSelected = true;
    }

    public override void hide()
    {
        base.hide();
        adapterNode.isSelected = false;
    }

    protected override UIObject? createNode()
    {
        var adapter = TrainingAdapterNode.CreateInstance();
        adapter?.mainNode.reload(mainNode);
        return adapter;
    }
}
