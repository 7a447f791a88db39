using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Lets the rows of the ranking slide to their places: the last child that is shown leads and stands on top.</summary>
public class RankingRows : Component
{
    private const float Pitch = UIRankingProfile.Height + 3f;
    private const float Quickness = 9f;

    private readonly List<Label> m_places = [];

    /// <summary>The numbers beside the rows, which stay where they are.</summary>
    public static SceneObject placeNumber(int place)
    {
        Label label = Ui.bold($"Place{place}", RectTransform.At(Anchor.TopLeft, 0f, -Pitch * (place - 1), 24f, UIRankingProfile.Height), place.ToString(CultureInfo.InvariantCulture), 17f);
        label.Owner.SetActive(false);
        return label;
    }

    /// <summary>Rows stand at their places at once; without that they slide in.</summary>
    public void arrange() => move(1f);

    public void setPlaces(IEnumerable<SceneObject> places) => m_places.AddRange(places.Select(static place => place.GetComponent<Label>()!));

    protected override void OnLateUpdate() => move(1f - MathF.Exp(-Quickness * Time.Delta));

    private void move(float share)
    {
        int place = 0;
        for (int i = Owner.Children.Count - 1; i >= 0; i--)
        {
            SceneObject row = Owner.Children[i];
            if (!row.ActiveSelf)
                continue;

            RectTransform rect = row.Rect();
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(0f, 1f);
            var target = new System.Numerics.Vector2(0f, -Pitch * place);
            rect.AnchoredPosition += (target - rect.AnchoredPosition) * share;
            place++;
        }

        for (int i = 0; i < m_places.Count; i++)
            m_places[i].Owner.SetActive(i < place);
    }
}
