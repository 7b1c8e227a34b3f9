using Roamly.Illustration;

namespace Code.Logic;

/// <summary>Exchanges the places of things that the game has dealt until each can be seen well where it is.</summary>
public static class Lodging
{
    /// <param name="count">How many things there are, each with a place of the same number.</param>
    /// <param name="suits">Whether a thing can be seen well at a place.</param>
    /// <returns>The place of each thing. As many as can be suit it, and most stay where they are.</returns>
    public static int[] Settle(int count, Func<int, int, bool> suits)
    {
        int[] places = [.. Enumerable.Range(0, count).Select(thing => suits(thing, thing) ? thing : -1)];
        int[] guests = [.. places];
        for (int thing = 0; thing < count; thing++)
            if (places[thing] < 0)
                Find(thing, []);
        // Whoever suits no place that is left takes one all the same.
        var left = new Queue<int>(Enumerable.Range(0, count).Where(place => guests[place] < 0));
        return [.. places.Select(place => place < 0 ? left.Dequeue() : place)];

        // Others may have to move on for that.
        bool Find(int thing, HashSet<int> asked)
        {
            for (int place = 0; place < count; place++)
            {
                if (!suits(thing, place) || !asked.Add(place) || guests[place] >= 0 && !Find(guests[place], asked))
                    continue;
                (places[thing], guests[place]) = (place, thing);
                return true;
            }
            return false;
        }
    }

    /// <summary>Lets things change places as long as fewer of a kind then are hidden in the same way.</summary>
    /// <param name="places">The place of each thing, as it was settled.</param>
    /// <param name="kinds">The kind of each thing.</param>
    /// <param name="ways">How a thing is hidden at each place.</param>
    public static void Vary(int[] places, Func<int, int, bool> suits, IReadOnlyList<string> kinds, IReadOnlyList<Holder> ways)
    {
        for (bool isBetter = true; isBetter; )
        {
            isBetter = false;
            for (int one = 0; one < places.Length; one++)
            for (int other = 0; other < one; other++)
            {
                int here = places[one],
                    there = places[other];
                if (
                    Alike(one, there) + Alike(other, here) >= Alike(one, here) + Alike(other, there)
                    || !suits(one, there)
                    || !suits(other, here)
                )
                    continue;
                (places[one], places[other]) = (there, here);
                isBetter = true;
            }
        }

        int Alike(int thing, int place)
        {
            int count = 0;
            for (int other = 0; other < places.Length; other++)
                if (other != thing && kinds[other] == kinds[thing] && ways[places[other]] == ways[place])
                    count++;
            return count;
        }
    }
}
