namespace Game.UI;

/// <summary>Computes the value of a bar with prizes at fixed positions.</summary>
public static class ChestBar
{
    /// <summary>The positions of the start and three prizes.</summary>
    public static readonly float[] ThreePlaces = [0, 0.4f, 0.7f, 1];

    /// <param name="number">A prize's number from 1; 0 is the start of the bar.</param>
    public static float PlaceOf(int number, float[] places) => places[Math.Min(number, places.Length - 1)];

    /// <param name="prizes">The count that each of them needs, ascending.</param>
    /// <returns>The bar's value, from 0 to 1.</returns>
    public static float ValueAt(int count, IEnumerable<int> prizes, float[] places)
    {
        int[] points = [0, .. prizes];
        var next = Array.FindIndex(points, point => point > count);
        if (next < 1)
            return 1;

        var share = (float)(count - points[next - 1]) / (points[next] - points[next - 1]);
        return float.Lerp(PlaceOf(next - 1, places), PlaceOf(next, places), share);
    }
}
