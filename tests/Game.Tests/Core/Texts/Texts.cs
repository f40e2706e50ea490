namespace Game.Tests.Core;

/// <summary>Puts translations into the table of the language shown, until it is disposed.</summary>
internal sealed class Texts : IDisposable
{
    private readonly Dictionary<string, object?>? before = LocalizableDataHandler.Instance._localizableData;

    public Texts(params (string Source, string Shown)[] rows) =>
        LocalizableDataHandler.Instance._localizableData = rows.ToDictionary(row => row.Source, row => (object?)row.Shown);

    public void Dispose() => LocalizableDataHandler.Instance._localizableData = before;
}
