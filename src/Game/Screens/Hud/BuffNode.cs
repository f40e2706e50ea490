using System.Globalization;

namespace EducationUI;

/// <summary>The icon of an effect on a unit, with its count and remaining time.</summary>
public partial class BuffNode
{
    public EducationNode? mainNode { get; set; }

    public UnitBuffObject? buffObj { get; set; }

    public void reload(EducationNode mainNode, UnitBuffObject buffObj)
    {
        Scope.Renew(mainNode);
        (this.mainNode, this.buffObj) = (mainNode, buffObj);
        Scope.Listen(buffObj, it => it.changeCountEvent += reloadCount);
        Scope.Listen(buffObj, it => it.changeTimeEvent += reloadTime);
        page.SelectedIndex = (int)buffObj.type;
        iconNode.Url = buffObj.url;
        Visible = !string.IsNullOrEmpty(buffObj.url);
        reloadCount();
        reloadTime();
    }

    private void reloadCount() => countLabel.Text = buffObj!.count.ToString(CultureInfo.InvariantCulture);

    private void reloadTime() => Value = Math.Clamp(1 - buffObj!.curTime / buffObj.time, 0, 1) * 100;
}
