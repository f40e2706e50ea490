namespace EducationUI;

/// <summary>The root of the main scene. It leaves the notch of tall screens free.</summary>
public partial class EducationAdapterNode
{
    public static EducationAdapterNode? Instance { get; private set; }

    public void ReloadView()
    {
        Size = Global.Instance.RootWH;
        var (top, bottom) = Global.Instance.isBang ? (ScreenParams.IphoneXTopHeight, ScreenParams.IphoneXBottomHeight) : (0, 0);
        adapterNode.SetSize(Width, Height - top - bottom);
        adapterNode.SetPosition(0, top);
    }

    protected override void OnCreated()
    {
        Instance = this;
        ReloadView();
    }
}
