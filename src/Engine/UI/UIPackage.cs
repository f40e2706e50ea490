using Engine.Assets;
using Engine.Drawing;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>A loaded package: its items, its pictures, and the atlases that hold them.</summary>
internal sealed class UIPackage
{
    private readonly Dictionary<string, PackageItem> items = [];
    private readonly Func<int, Texture?> sheet;
    private readonly Texture?[] sheets;
    private readonly PendingResult<Texture>?[] decoding;

    public UIPackage(LayoutFile layouts, Func<int, Texture?> sheet)
    {
        Layouts = layouts;
        this.sheet = sheet;
        var count = 0;
        foreach (var picture in layouts.Pictures)
        {
            count = Math.Max(count, picture.Sheet + 1);
            Add(picture.Name, picture.Id, new PackageItem(this, -1, picture));
        }

        sheets = new Texture?[count];
        decoding = new PendingResult<Texture>?[count];

        // An item overrides a picture of the same name, so it is added later.
        for (var i = 0; i < layouts.ItemCount; i++)
            Add(layouts.ItemName(i), layouts.ItemId(i), new PackageItem(this, i, null));
    }

    public LayoutFile Layouts { get; }

    public PackageItem? Find(string nameOrId) => items.GetValueOrDefault(nameOrId);

    public Texture? Sheet(int number) => sheets[number] ??= decoding[number]?.Result ?? sheet(number);

    /// <summary>
    /// Null until the atlas is decoded, which happens in the background: a large one takes several frames. Captures wait for it, so that
    /// their pictures don't depend on the machine.
    /// </summary>
    public Texture? SheetIfReady(int number)
    {
        if (sheets[number] != null || Time.FramesDriveTheClock)
            return Sheet(number);

        var pending = decoding[number] ??= Decode(number);
        UIPackages.MissedPicture |= !pending.IsDone;
        return pending.IsDone ? sheets[number] = pending.Result : null;
    }

    public IEnumerable<int> DrawnSheets => Enumerable.Range(0, sheets.Length).Where(number => sheets[number] != null);

    public PendingOperation? DecodeAhead(int number) =>
        (uint)number >= sheets.Length || sheets[number] != null ? null : decoding[number] ??= Decode(number);

    public void DecodeAhead()
    {
        for (var number = 0; number < sheets.Length; number++)
            DecodeAhead(number);
    }

    private PendingResult<Texture> Decode(int number) => MainThread.Await(PictureSource.Beside(() => sheet(number)));

    private void Add(string name, string id, PackageItem item)
    {
        items[name] = item;
        items.TryAdd(id, item);
    }
}
