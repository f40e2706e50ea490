using System.Globalization;

namespace EducationUI;

/// <summary>Something that works on a unit: its picture, how often, and how long still.</summary>
public partial class BuffNode
{
    public EducationNode? mainNode { get; set; }

    public UnitBuffObject? buffObj { get; set; }

    public void reload(EducationNode mainNode, UnitBuffObject buffObj)
    {
        Forget();
        (this.mainNode, this.buffObj) = (mainNode, buffObj);
        buffObj.changeCountEvent += reloadCount;
        buffObj.changeTimeEvent += reloadTime;
        page.SelectedIndex = buffObj.type;
        iconNode.Url = buffObj.url;
        Visible = !string.IsNullOrEmpty(buffObj.url);
        reloadCount();
        reloadTime();
    }

    public override void Dispose()
    {
        Forget();
        base.Dispose();
    }

    private void reloadCount() => countLabel.Text = buffObj!.count.ToString(CultureInfo.InvariantCulture);

    private void reloadTime() => Value = Math.Clamp(1 - buffObj!.curTime / buffObj.time, 0, 1) * 100;

    private void Forget()
    {
        if (buffObj == null)
            return;

        buffObj.changeCountEvent -= reloadCount;
        buffObj.changeTimeEvent -= reloadTime;
        buffObj = null;
    }
}
