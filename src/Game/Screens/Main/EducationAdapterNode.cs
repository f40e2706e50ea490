namespace EducationUI;

/// <summary>The root of the main scene. It leaves the notch of tall screens free.</summary>
public partial class EducationAdapterNode
{
    public static EducationAdapterNode? Instance { get; private set; }

    public void ReloadView()
    {
        Size = Global.Instance.RootWH;
        adapterNode.Size = Global.Instance.FreeArea.Size;
        adapterNode.Position = Global.Instance.FreeArea.Position;
    }

    protected override void OnCreated()
    {
        Instance = this;
        ReloadView();
    }
}
