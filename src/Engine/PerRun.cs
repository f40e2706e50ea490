namespace Engine;

/// <summary>
/// A static value that belongs to one run of the game: in the next one it is the default again. A test process has many runs. Declare it without
/// <c>readonly</c>, since it is a struct.
/// </summary>
public struct PerRun<T>
{
    private int run;
    private T? value;

    public T? Value
    {
        readonly get => run == GameLoop.Run ? value : default;
        set => (run, this.value) = (GameLoop.Run, value);
    }
}
