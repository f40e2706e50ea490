namespace Engine.Figures;

/// <summary>Reads "Rweapon below torso, hand above Rweapon": single slots that move within the usual drawing order.</summary>
internal static class DrawOrder
{
    /// <returns>Slot numbers from back to front, null for the usual order.</returns>
    public static int[]? Read(PlacedJson moves, IReadOnlyList<SlotData> slots)
    {
        if (moves.IsNull || moves.AsText().Trim() == "")
            return null;

        var names = slots.Select(slot => slot.Name).ToList();
        foreach (var move in moves.AsText().Split(',', StringSplitOptions.TrimEntries))
            Move(names, move, moves);
        return names.Select(name => slots.Select(slot => slot.Name).ToList().IndexOf(name)).ToArray();
    }

    /// <summary>Carries out one move such as "Rweapon below torso" on a list of names.</summary>
    public static void Move(List<string> names, string move, PlacedJson place)
    {
        if (move.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var slot, ("below" or "above") and var side, var other]
            || slot == other)
            throw place.Mistake($"'{move}' is no move; write \"Rweapon below torso\" or \"Rweapon above torso\"");
        foreach (var name in new[] { slot, other })
        {
            if (!names.Contains(name))
                throw place.Mistake($"there is no slot '{name}'");
        }

        names.Remove(slot);
        names.Insert(names.IndexOf(other) + (side == "above" ? 1 : 0), slot);
    }
}
