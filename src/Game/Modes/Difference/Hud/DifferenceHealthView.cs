namespace Code.Difference;

/// <summary>The lives as hearts. A lost one jumps and breaks.</summary>
public sealed class DifferenceHealthView : Component
{
    const float Jump = 1.3f,
        JumpTime = .12f,
        RestTime = .25f;

    public Image[] Hearts = [];

    public void SetHealth(int count)
    {
        for (int i = 0; i < Hearts.Length; i++)
        {
            var look = new Drawn(i < count ? Art.Icons.Heart : Art.Icons.HeartBroken);
            if (look.Equals(Hearts[i].Art))
                continue;
            Hearts[i].Art = look;
            new Sequence()
                .Append(Hearts[i].Transform.ScaleTo(Jump, JumpTime).With(Ease.Out))
                .Append(Hearts[i].Transform.ScaleTo(1, RestTime).With(Ease.Back));
        }
    }
}
