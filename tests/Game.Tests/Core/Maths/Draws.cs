namespace Game.Tests.Core;

/// <summary>Replaces the shared random generator with the test's numbers until it is disposed. Any further draw fails.</summary>
internal sealed class Draws : Random, IDisposable
{
    private readonly Random? before = RandomSync._randomSharedInstance;
    private readonly Queue<int> numbers;

    public Draws(params int[] numbers)
    {
        this.numbers = new Queue<int>(numbers);
        RandomSync._randomSharedInstance = this;
    }

    public int Left => numbers.Count;

    public override int Next() => numbers.Dequeue();

    public void Dispose() => RandomSync._randomSharedInstance = before;
}
