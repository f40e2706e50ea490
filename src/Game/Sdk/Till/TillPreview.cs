/*
 * Previews the till's window with a sample product and callbacks that do nothing, so taking it
 * stores no payment.
 */
namespace Game.Sdk;

/// <summary>The window of the till.</summary>
public sealed class TillPreview : PlayerPreview
{
    public TillPreview() : base(SamplePlayer.Mid) =>
        Open("the sheet", () => new TillWindow(new TillProduct("sample", 0, "宝石", 4.99m), () => { }, _ => { }));
}
